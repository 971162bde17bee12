/*
 * Runs the reservation form as an adviser would, from choosing a customer to the confirmation,
 * with spies in place of the platform's calls. Two starting points recur: a new reservation of
 * `plan`, and `changed`, which opens an existing one. Other screens are never opened, since
 * `showModal` is replaced where a case would reach one, and its recorded calls show where the form
 * wanted to go. Several cases hold replies back to check what happens while a request is still
 * running.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { Customer } from "@/net/records/Customer";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { AppointForm, type AppointFormParams } from "./AppointForm";

const plan = {
  id: 20201,
  name: "月月盈",
  property: 1,
  newTemplate: 1,
  calInterestShow: 1,
  termType: "3",
  minAmount: 10,
  unitTypeStr: "万元",
};
/**
 * An existing reservation of 200. The customer has the id 1001, while 650002 is the id that an
 * update must send. The date carries a time here, but the form keeps only "2027-01-15".
 */
const changed: AppointFormParams = {
  productId: 20005,
  type: 1,
  modified: true,
  appoint: {
    status: 0,
    customerInfo: { id: 1001, name: "王建国" },
    otherInfo: { kroId: 650002 },
    reservationAmount: 200,
    reservationDate: "2027-01-15 10:00:00",
    memo: "等到期资金",
  },
};

// The date picker needs the height of its entries. It is set here, because tests don't load the style sheet.
document.head.insertAdjacentHTML("beforeend", "<style>.adm-picker-view-item-height-measure { height: 40px }</style>");

const open = (params: AppointFormParams) => renderAsync(<AppointForm {...params} />);
const amount = () => dom.getByLabelText<HTMLInputElement>("预约额度");
const type = (text: string) => act(async () => void fireEvent.change(amount(), { target: { value: text } }));
/**
 * Replaces the method on the prototype, so it also works for a form that is rendered later.
 */
const opened = () => vi.spyOn(AppointForm.prototype, "showModal").mockReturnValue();

/** Chooses a customer and a date. */
async function choose(show: ReturnType<typeof opened>): Promise<void> {
  await press(/^姓名/);
  // The customer list isn't rendered. Its callback is taken from the recorded parameters and
  // called as if a customer had been tapped.
  const [, picker] = show.mock.lastCall as unknown as [string, { callBack: (customer: Partial<Customer>) => void }];
  act(() => picker.callBack({ id: 1001, name: "王建国" }));
  await press(/^预购日期/);
  const nextYear = await dom.findByLabelText(/^选择下一项.*年/);
  await press(nextYear);
}

beforeEach(() => {
  // The defaults fit a new reservation of `plan`: the product loads, and 500 can be reserved.
  vi.spyOn(api, "getProductPage").mockResolvedValue({ success: true, data: plan });
  vi.spyOn(api, "getQuota").mockResolvedValue({ success: true, data: 500 });
  spaceOutTaps();
});

it("sends one reservation after several quick taps, and keeps the form after a refusal", async () => {
  // The first attempt is refused and later ones are accepted, so one case covers both outcomes.
  const add = vi.spyOn(api, "addReservation").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  vi.spyOn(api, "calcuIncome").mockResolvedValue({ success: true, data: 1 });
  const show = opened();
  await open({ productId: 20201, newTemplate: 1 });
  await choose(show);
  await type("50");
  const submit = async () => {
    await press("提交预约");
    await press("确定");
  };
  await submit();
  dom.getByText("提交失败");
  expect(amount().value).toBe("50");
  dom.getByText("王建国");

  await submit();
  // After the success, another tap must not even open the confirmation, and the count stays at two
  // requests.
  await press("提交预约");
  expect(dom.queryByRole("alertdialog")).toBeNull();
  expect(add.mock.calls.length).toBe(2);
  expect(add.mock.lastCall).toEqual([expect.objectContaining({ productId: 20201, customerId: 1001, reservationAmount: 50, memo: null })]);
  expect(show.mock.lastCall).toEqual([screenName.STUDIO_APPOINT, { backToRoot: true }]);
});

it("locks the form until the reply arrives", async () => {
  // The request stays open until the case calls `refuse`, which leaves time to look at the lock.
  let refuse = (_reply: ApiResult) => {};
  vi.spyOn(api, "addReservation").mockReturnValue(new Promise((reply) => (refuse = reply)));
  vi.spyOn(api, "calcuIncome").mockResolvedValue({ success: true, data: 1 });
  const isLocked = () => dom.getByText("提交预约").closest(`[aria-busy="true"]`) !== null;
  await open({ productId: 20201, newTemplate: 1 });
  await choose(opened());
  await type("50");
  await press("提交预约");
  // An open confirmation alone doesn't lock the form. The lock starts with the request and ends
  // with its reply, even a refusal.
  expect(isLocked()).toBe(false);
  await press("确定");
  expect(isLocked()).toBe(true);
  await act(async () => refuse({ success: false }));
  expect(isLocked()).toBe(false);
});

it("shows the income of the current amount, even if an older reply arrives later", async () => {
  // Keeps one resolver for each requested amount, so a case can answer the requests in any order.
  const answers: Record<number, (answer: ApiResult<number>) => void> = {};
  vi.spyOn(api, "calcuIncome").mockImplementation(({ signAmount }) => new Promise((reply) => void (answers[Number(signAmount)] = reply)));
  await open({ productId: 20201, newTemplate: 1 });
  await choose(opened());
  const income = () => dom.getByText(/^期待回报/).textContent;
  const answer = (signAmount: number, data: number) => act(async () => answers[signAmount]!({ success: true, data }));

  await type("10");
  await type("100");
  // The reply for 100 comes first and the older one for 10 last. The late 5400 must not replace
  // 54000.
  await answer(100, 54_000);
  await answer(10, 5400);
  expect(income()).toBe("期待回报 54000元");

  // A failure for the current amount must not leave the income of the previous amount on the
  // screen, so a dash appears.
  await type("20");
  await act(async () => answers[20]!({ success: false, code: 1 }));
  expect(income()).toBe("期待回报 -");

  // An empty amount needs no request and shows 0. The reply for 1000 arrives after that and is
  // ignored.
  await type("1000");
  await type("");
  await answer(1000, 540_000);
  expect(income()).toBe("期待回报 0元");
});

it("shows no form without the product, and offers to load it again", async () => {
  // A success without data also counts as a failed load, because the form can't work without its
  // product.
  const load = vi.spyOn(api, "getAppProductDetailTogether").mockResolvedValueOnce({ success: true });
  load.mockResolvedValue({ success: true, data: { no: "NP50001", totalReservedAmount: 300, unitTypeStr: "万元" } });
  await open({ productNo: "NP50001", type: 4 });
  dom.getByText("产品信息获取失败");
  expect(dom.queryByText("提交预约")).toBeNull();
  await press(/点击重试/);
  dom.getByText("剩余可预约 300万元");
});

it("changes a reservation, but not its customer", async () => {
  const load = vi.spyOn(api, "getProductDetail").mockResolvedValue({ success: true, data: plan });
  const update = vi.spyOn(api, "updateBespeak").mockResolvedValue({ success: true });
  const show = opened();
  await open(changed);
  expect(load).toHaveBeenCalledWith({ value: 20005 });
  dom.getByText("修改预约单");
  // This product shows neither an income nor a remaining amount when its reservation is changed.
  expect([dom.queryByText(/^期待回报/), dom.queryByText(/^剩余可预约/)]).toEqual([null, null]);
  await press(dom.getByText("王建国"));
  expect(show).not.toHaveBeenCalled();

  await type("250");
  await press("保存&受理预约");
  await press("确定");
  // The expectation has no `productNo`, although the form passes the key: `toEqual` treats an
  // undefined property like a missing one.
  const form = { productId: 20005, customerId: 1001, reservationAmount: 250, reservationDate: "2027-01-15", memo: "等到期资金" };
  expect(update.mock.calls).toEqual([[{ ...form, id: 650002, status: 0 }]]);
});

it("allows a changed reservation to keep its own amount, even if nothing else is left", async () => {
  // Nothing is left, but the reservation's own 200 can be used again. So 201 is too much, and 200
  // reaches the confirmation.
  vi.spyOn(api, "getAppProductDetailTogether").mockResolvedValue({ success: true, data: { totalReservedAmount: 0 } });
  await open({ ...changed, productId: null, productNo: "NP50001", type: 4 });
  // Returns the text of the dialog that follows, which is either a fault or the question before
  // saving.
  const save = async (text: string) => {
    await type(text);
    await press("保存&受理预约");
    return dom.getByRole("alertdialog").getAttribute("aria-label");
  };
  expect(await save("201")).toBe("预约额度不可大于剩余可预约金额");
  // Closes the fault first, so that the next attempt finds a single dialog.
  await press("确定");
  expect(await save("200")).toBe("确定修改该预约单吗?");
  await press("取消");
});

it("can't change a reservation whose id is missing", async () => {
  vi.spyOn(api, "getProductDetail").mockResolvedValue({ success: true, data: plan });
  // Without `kroId` there is nothing to address the update to, so a message appears in place of
  // the question.
  await open({ ...changed, appoint: { ...changed.appoint, otherInfo: {} } });
  await press("保存&受理预约");
  dom.getByText("预约单id为空");
  expect(dom.queryByRole("alertdialog")).toBeNull();
});

it("allows the whole remaining amount to be reserved, even if it has decimals", async () => {
  // 40.3 left and 5.3 of its own make 45.6, which a plain floating-point sum misses by a tiny
  // fraction.
  const product = { totalReservedAmount: 40.3, unitTypeStr: "万元" };
  vi.spyOn(api, "getAppProductDetailTogether").mockResolvedValue({ success: true, data: product });
  await open({ ...changed, appoint: { ...changed.appoint!, reservationAmount: 5.3 }, productId: null, productNo: "NP50001", type: 4 });
  dom.getByText("剩余可预约 45.6万元");
  // The unit typed after the number doesn't keep the text from being read as 45.6.
  await type("45.6 万");
  await press("保存&受理预约");
  expect(dom.getByRole("alertdialog").getAttribute("aria-label")).toBe("确定修改该预约单吗?");
});
