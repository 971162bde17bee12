/*
 * Drives the rejection screen through its two presses, the button and then the confirmation, with
 * the api calls mocked. One test follows an investment through an empty reason, a failed reply and
 * a success; the other checks which call and arguments an affairs order gets.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common";
import { api } from "@/net/api";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { Rejection } from "./Rejection";

const send = async () => {
  await press("拒绝");
  await press("确定");
};
const reason = () => dom.getByPlaceholderText<HTMLTextAreaElement>("请填写拒绝原因");

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
});

it("requires a reason, keeps it after a failure, and calls `onRejected` before the screen closes", async () => {
  const reject = vi.spyOn(api, "rejectReasonReservation").mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  reject.mockResolvedValue({ success: true });
  const happened: string[] = [];
  // Leaving the screen and `onRejected` write to the same array, so its order shows which came
  // first.
  const navigator = fakeNavigator({ pop: () => void happened.push("closed") });
  const props = { data: { category: 1, otherInfo: { kroId: 7 } }, onRejected: () => void happened.push("rejected") };
  await renderAsync(<Rejection navigator={navigator} showType="push-pop" {...props} />);
  await press("拒绝");
  expect(dom.queryByRole("alertdialog")).toBeNull();

  // Two spaces count as a reason: the dialog opens and the text reaches the call untrimmed.
  fireEvent.change(reason(), { target: { value: "  " } });
  await send();
  expect([reason().value, happened]).toEqual(["  ", []]);
  await send();
  expect(reject.mock.calls).toEqual([[{ id: 7, rejectReason: "  " }], [{ id: 7, rejectReason: "  " }]]);
  expect(happened).toEqual(["rejected", "closed"]);
});

it("rejects an affairs order by its number", async () => {
  const refuse = vi.spyOn(api, "refuseBusinessAppoint").mockResolvedValue({ success: true });
  const data = { no: "YY2", category: enumType.reservationType.reservationCategory.BUSINESS };
  await renderAsync(<Rejection data={data} />);
  fireEvent.change(reason(), { target: { value: "资料不全" } });
  await send();
  // `entId` and `userId` belong to the signed-in user from `signIn`, not to the order.
  expect(refuse.mock.calls).toEqual([[{ no: "YY2", entId: 11, userId: 101, rejectReason: "资料不全" }]]);
});
