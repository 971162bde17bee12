import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { pressBackOnOverlay } from "@/navigation/overlays";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { Customer } from "@/net/records/Customer";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { CustomerPicker, type InvestorPickerParams } from "./CustomerPicker";

const customers: Customer[] = [
  { id: 1001, investorId: 500001, name: "王建国", riskValue: 4 },
  { id: 1002, investorId: 500002, name: "", riskValue: 0 },
  { id: 1004, investorId: 500004, name: "赵淑芬", riskValue: 1 },
];
const callBack = vi.fn<(customer: Customer) => void>();

let isInFront: boolean;
const pop = vi.fn<() => void>(() => void (isInFront = false));
const navigator = fakeNavigator({ pop, isInFront: () => isInFront });

const open = (params: InvestorPickerParams) => renderAsync(<CustomerPicker navigator={navigator} showType="push-pop" {...params} />);
const button = (name: string | RegExp) => dom.getByRole<HTMLButtonElement>("button", { name });
const ticked = () => dom.getAllByRole("button", { pressed: true }).map(({ textContent }) => textContent?.slice(0, 3));

beforeEach(async () => {
  isInFront = true;
  vi.clearAllMocks();
  await signIn();
  vi.spyOn(api, "getAllCustomer").mockResolvedValue({ success: true, data: { list: customers } });
});

it("shows the previous choice, and returns only the first customer that is tapped", async () => {
  await open({ id: "1001", callBack });
  expect(ticked()).toEqual(["王建国"]);
  await press(/^未实名/);
  await press(/^赵淑芬/);
  expect(callBack.mock.calls).toEqual([[customers[1]]]);
  expect(pop).toHaveBeenCalledOnce();
});

it("accepts no customer while the product hasn't loaded", async () => {
  const loadSettings = vi.spyOn(api, "productReservationConfig");
  await open({ callBack, verifyRisk: true, productDetail: {} });
  await press(/^王建国/);
  dom.getByText("产品信息获取失败");
  expect(callBack).not.toHaveBeenCalled();
  expect(loadSettings).not.toHaveBeenCalled();
});

it("shows each tap while the risk is checked, and returns the customer tapped last", async () => {
  const replies: ((reply: ApiResult<number>) => void)[] = [];
  vi.spyOn(api, "productReservationConfig").mockImplementation(() => new Promise((resolve) => void replies.push(resolve)));
  const answer = (turn: number) => act(async () => replies[turn]!({ success: true, data: 2 }));
  await open({ id: 1001, callBack, verifyRisk: true, productDetail: { riskEvaluation: 1, riskValue: 4 } });

  await press(/^赵淑芬/);
  expect(ticked()).toEqual(["赵淑芬"]);
  await answer(0);
  fireEvent.click(dom.getByText("确定"));
  expect(ticked()).toEqual(["王建国"]);

  await press(/^王建国/);
  await press(/^赵淑芬/);
  await answer(1);
  expect(ticked()).toEqual(["赵淑芬"]);
  await press(/^王建国/);
  await answer(3);
  await answer(2);
  expect(callBack.mock.calls).toEqual([[customers[0]]]);
});

it.each([/^王建国/, /^赵淑芬/])("neither returns, refuses nor selects a customer after the adviser has gone on: %s", async (name) => {
  let reply: (reply: ApiResult<number>) => void = () => {};
  vi.spyOn(api, "productReservationConfig").mockReturnValue(new Promise((resolve) => void (reply = resolve)));
  await open({ callBack, verifyRisk: true, productDetail: { riskEvaluation: 1, riskValue: 4 } });
  await press(name);
  await press("返回");
  await act(async () => reply({ success: true, data: 2 }));
  expect(callBack).not.toHaveBeenCalled();
  expect(dom.queryByRole("alertdialog")).toBeNull();
  expect(dom.queryByRole("button", { pressed: true })).toBeNull();
});

it("sends a plan once to all selected customers, and keeps the note after a refusal", async () => {
  const send = vi.spyOn(api, "sendAssets").mockResolvedValueOnce({ success: false, msg: "服务繁忙" }).mockResolvedValue({ success: true });
  // The customer's name has changed since the selection.
  await open({ isMultiSelect: true, assetsTemplateId: 110001, itemArray: [{ ...customers[2]!, name: "赵淑" }] });
  spaceOutTaps();
  const note = (text: string) => fireEvent.change(dom.getByLabelText("备注"), { target: { value: text } });
  /** Presses the "确定" of the header (0) or of the dialog (1). */
  const confirm = (place: 0 | 1) => press(dom.getAllByText("确定")[place]!);

  await press(/^赵淑芬/);
  expect(button("确定").disabled).toBe(true);
  await press(/^赵淑芬/);
  await press(/^未实名/);
  await confirm(0);
  dom.getByText("赵淑芬;未实名");
  note("不发了");
  await press("取消");

  await confirm(0);
  expect(dom.getByLabelText<HTMLTextAreaElement>("备注").value).toBe("");
  note("请过目");
  act(() => void pressBackOnOverlay());
  await confirm(0);
  await confirm(1);
  dom.getByText("服务繁忙");
  await confirm(0);
  await confirm(1);
  await confirm(1);
  const sent = { faId: 101, assetsTemplateId: 110001, investors: [500004, 500002], customerMessage: "请过目" };
  expect(send.mock.calls).toEqual([[sent], [sent]]);
  expect(pop).toHaveBeenCalledOnce();
});
