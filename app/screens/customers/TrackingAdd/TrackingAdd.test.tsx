import { act, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { TrackingAdd, type TrackingAddParams } from "./TrackingAdd";

// The wheels measure the height of their entries, whose style sheet isn't loaded in tests.
document.head.insertAdjacentHTML("beforeend", "<style>.adm-picker-view-item-height-measure { height: 40px }</style>");

const open = (params: TrackingAddParams) => renderAsync(<TrackingAdd {...params} />);
const save = () => dom.getByRole<HTMLButtonElement>("button", { name: "保存" });
const note = (text: string) => fireEvent.change(dom.getByLabelText("沟通内容"), { target: { value: text } });
const confirm = async () => {
  fireEvent.click(save());
  await press(dom.getByText("确定"));
};

it("keeps the note after a refused save, and shows a message when it is saved", async () => {
  const add = vi
    .spyOn(api, "addCommunicationV2")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockResolvedValue({ success: true });
  spaceOutTaps();
  await open({ customerId: 1002, customerName: "" });
  expect(dom.queryByRole("button", { name: /^客户/ })).toBeNull();
  dom.getByText("未实名");
  note("下周三到访");
  await confirm();
  dom.getByText("服务繁忙");

  await confirm();
  const record = { customerId: 1002, communicationTime: null, remindTime: null, communicationContent: "下周三到访" };
  expect(add.mock.calls).toEqual([[record], [record]]);
  dom.getByText("保存成功");
});

it("can be saved once it has a customer and a text, and sends the time of the talk", async () => {
  const add = vi.spyOn(api, "addCommunicationV2").mockResolvedValue({ success: true });
  const push = vi.spyOn(TrackingAdd.prototype, "pushModal").mockReturnValue();
  await open({});
  note("下周三到访");
  expect(save().disabled).toBe(true);
  fireEvent.click(dom.getByRole("button", { name: /请选择客户/ }));
  const [screen, params] = push.mock.calls[0] as unknown as [string, { callBack: (customer: object) => void }];
  expect(screen).toBe(screenName.INVESTOR_LIST);
  act(() => params.callBack({ id: 1001, name: "王建国" }));
  dom.getByRole("button", { name: /王建国/ });
  expect(save().disabled).toBe(false);
  note("");
  expect(save().disabled).toBe(true);

  note("下周三到访");
  await press(/^沟通时间/);
  await confirm();
  const times = { communicationTime: expect.any(Number) as number, remindTime: null };
  expect(add.mock.calls).toEqual([[{ customerId: 1001, ...times, communicationContent: "下周三到访" }]]);
});
