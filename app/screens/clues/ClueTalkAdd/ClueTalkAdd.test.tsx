import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { afterEach, expect, it, vi } from "vitest";
import { tapUnhurried } from "@/components/baseControls/tapUnhurried";
import { api } from "@/net/api";
import { ClueTalkAdd } from "./ClueTalkAdd";

afterEach(cleanup);

/** The question lies over the form, which may have a button of the same name. */
const press = (text: string) => act(async () => void fireEvent.click(dom.getAllByText(text).at(-1)!));
async function save() {
  await press("保存");
  await press("确定");
}

it("keeps what was refused, and tells the opener of a stored talk, also when the form was left meanwhile", async () => {
  tapUnhurried();
  let answer = (_reply: { success: boolean }) => {};
  const add = vi
    .spyOn(api, "addClueInvestorTracking")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const told = vi.fn<() => void>();
  const { unmount } = render(<ClueTalkAdd investorId="900001" investorName="" refreshCustomerCommunication={told} />);
  fireEvent.change(dom.getByLabelText("沟通内容"), { target: { value: "下周三到访" } });
  await save();
  dom.getByText("服务繁忙");
  expect(told).not.toHaveBeenCalled();

  await press("提醒时间");
  await press("确定");
  await save();
  const tracking = { investorId: "900001", status: "PUBLISHED", description: "下周三到访" };
  const timeNotified = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/);
  expect(add.mock.calls).toEqual([[{ timeNotified: null, tracking }], [{ timeNotified, tracking }]]);
  unmount();
  await act(async () => answer({ success: true }));
  expect(told).toHaveBeenCalledOnce();
});
