/*
 * Renders the reservation list with mocked services and operates it through its visible buttons.
 * The tests check which service or screen receives which id, because the id depends on the kind of
 * reservation. They also cover the tabs, the lock against simultaneous actions, and the list with
 * a query of its own. Signing in and the reply for marking reservations as read are set up before
 * each test, since the list needs both as soon as it opens.
 */
import { act, screen as dom, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { enumType, screenName } from "@/common";
import { api } from "@/net/api";
import type { Reservation } from "@/net/records/Reservation";
import { adviser, renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { AppointList } from "./AppointList";

const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;
/**
 * `otherInfo` and `productInfo` are JSON strings, as the server sends them. The `kroId` differs
 * from the `id`, so that the tests can tell which of the two was sent.
 */
const investment: Reservation = { id: 1, no: "YY1", category: 1, otherInfo: '{"kroId":7}', productInfo: '{"id":20005}' };
const order: Reservation = { id: 2, no: "YY2", category: BUSINESS };
const insurance: Reservation = { id: 3, no: "YY3", category: INSURANCE, otherInfo: '{"id":9}' };

const open = (props: Partial<AppointList["props"]> = {}) =>
  renderAsync(<AppointList navigator={fakeNavigator()} showType="push-pop" {...props} />);
/**
 * Looks for the button only within the card that shows this number, because several cards have
 * buttons with the same name.
 */
const pressOn = (no: string, name: string) => {
  const card = dom.getByText(`预约单号：${no}`).closest("article")!;
  return press(within(card).getByRole("button", { name }));
};
/**
 * Gives the same rows for every request, so a row that disappears was removed by the list itself
 * and not by reloading.
 */
const mockReservations = (...rows: Reservation[]) => vi.spyOn(api, "getMyReservation").mockResolvedValue({ success: true, data: rows });

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
  vi.spyOn(api, "readNewReservations").mockResolvedValue({ success: true });
});

// Each row holds the status passed to the screen and the status that its tab queries. One tab can
// cover two statuses: 2 opens the tab that queries 1, and 4 the one that queries 3.
it.each([
  [undefined, 1],
  [2, 1],
  [4, 3],
  [-1, -1],
])("opens with the tab for the status %s, which lists the status %s", async (appointStatus, status) => {
  const load = mockReservations();
  await open({ appointStatus });
  expect(load.mock.lastCall![0]).toMatchObject({ status });
  // Opens another tab, except in the row for 4, where the tab is already open and is only
  // refreshed. The last query has the status 3 either way.
  await press("已签约");
  expect(load.mock.lastCall![0]).toMatchObject({ status: 3 });
});

it("accepts each reservation through its own service, and ignores other presses meanwhile", async () => {
  // The default comes first, so the order keeps its own status 3 and the other two get 0.
  const states = [investment, { ...order, businessStatus: 3 }, insurance].map((one) => ({ businessStatus: 0, ...one }));
  mockReservations(...states);
  // Will hold the function that resolves the first request, so that the test decides how long it
  // stays pending.
  let accept = (_reply: { success: boolean }) => {};
  const accepts = [
    vi.spyOn(api, "acceptBespeak").mockReturnValue(new Promise((resolve) => void (accept = resolve))),
    vi.spyOn(api, "acceptBusinessAppoint").mockResolvedValue({ success: true }),
    vi.spyOn(api, "insReservationHandle").mockResolvedValueOnce({ statusCode: 1 }).mockResolvedValue({ statusCode: 0 }),
  ];
  await open();
  for (const no of ["YY1", "YY2", "YY3"]) {
    await pressOn(no, "受理");
    dom.getByRole("alertdialog", { name: `确认受理该预约单吗?\n${no}` });
    await press("确定");
    if (no !== "YY1") continue;
    // The request for YY1 is still pending. The lock is shared by all rows, so pressing the button
    // of YY2 must not open a dialog either.
    for (const other of ["YY1", "YY2"]) await pressOn(other, "受理");
    expect(dom.queryByRole("alertdialog")).toBeNull();
    await act(async () => accept({ success: true }));
  }
  // The first reply for the insurance has the `statusCode` 1, which counts as a failure. The row
  // stays as it was and can be accepted again.
  dom.getByText("受理失败");
  await pressOn("YY3", "受理");
  // Cancelling sends nothing, so the insurance service has two calls in the end and not three.
  await press("取消");
  await pressOn("YY3", "拒绝");
  await press("确定");
  const { entId } = adviser;
  // Investments send their `kroId`, orders their number, and insurances the id from `otherInfo`.
  // Accepting and rejecting an insurance use the same service and differ only in `state`.
  expect(accepts.map(({ mock }) => mock.calls)).toEqual([
    [[{ value: 7 }]],
    [[{ no: "YY2", entId, userId: 101 }]],
    [[{ entId, reservationId: 9, state: true }], [{ entId, reservationId: 9, state: false }]],
  ]);
});

it("deletes an investment by its `kroId` or else its `id`, and removes its row at once", async () => {
  mockReservations({ ...investment, businessStatus: -1 }, { id: 5, no: "YY5", businessStatus: -1 }, { no: "YY6", businessStatus: -1 });
  const remove = vi.spyOn(api, "deleteReservation").mockResolvedValue({ success: true });
  await open({ appointStatus: -1 });
  for (const no of ["YY1", "YY5", "YY6"]) {
    await pressOn(no, "删除");
    await press("确定");
  }
  // YY6 has neither id, so no request is sent, the message appears and its row is the one that
  // remains.
  expect(remove.mock.calls).toEqual([[{ value: 7 }], [{ value: 5 }]]);
  dom.getByText("预约单id为空");
  expect(dom.getAllByRole("article")).toHaveLength(1);
});

it("opens the screens for changing, rejecting and completing a reservation", async () => {
  mockReservations({ ...investment, businessStatus: 0 }, { ...order, businessStatus: 3 }, { ...insurance, businessStatus: 1 });
  // Replaces the navigation methods, so the calls are recorded but no other screen opens.
  const show = vi.spyOn(AppointList.prototype, "showModal").mockReturnValue();
  const push = vi.spyOn(AppointList.prototype, "pushModal").mockReturnValue();
  await open();
  // Before a form for changes opens, the list loads the reservation again. The mock returns it
  // with the same `businessStatus`, so it counts as unchanged.
  for (const no of ["YY1", "YY2"]) for (const name of ["修改", "拒绝"]) await pressOn(no, name);
  await pressOn("YY3", "完善预约信息");
  await pressOn("YY1", "查看");
  expect(show.mock.calls).toEqual([
    [screenName.SERVICE_APPOINT, expect.objectContaining({ productId: 20005, productNo: null, modified: true, type: 1 })],
    [screenName.STUDIO_APPOINT_BUSINESS_MODIFY, expect.objectContaining({ appoint: expect.objectContaining({ no: "YY2" }) })],
    [screenName.STUDIO_APPOINT_INSURANCE_IMPROVE_INFO, expect.objectContaining({ reservationId: 9 })],
  ]);
  // Investments and orders are rejected on a screen of their own, unlike insurances, which only
  // ask for confirmation. The files are requested by the `kroId` 7.
  expect(push.mock.calls).toEqual([
    [screenName.STUDIO_APPOINT_REJECT, expect.objectContaining({ data: expect.objectContaining({ no: "YY1" }) })],
    [screenName.STUDIO_APPOINT_REJECT, expect.objectContaining({ data: expect.objectContaining({ no: "YY2" }) })],
    [screenName.STUDIO_APPOINT_ATTACHMENT, expect.objectContaining({ param: { value: 7 } })],
  ]);
});

it("opens the files of a cooperating adviser's investment as read-only", async () => {
  mockReservations({ ...investment, status: 0 });
  const push = vi.spyOn(AppointList.prototype, "pushModal").mockReturnValue();
  await open({ isDisclosure: true });
  await pressOn("YY1", "查看");
  expect(push).toHaveBeenCalledExactlyOnceWith(
    screenName.STUDIO_APPOINT_ATTACHMENT,
    expect.objectContaining({ param: { value: 7 }, isReadOnly: true }),
  );
});

it("lists the result of a given query without tabs, and goes back to the root", async () => {
  const load = mockReservations({ ...investment, businessStatus: 3 });
  const popToRoot = vi.fn<() => void>();
  // Takes the place of the tab's query, so the status 3 comes from here although no tab was
  // chosen.
  const param = { isAll: 0, status: 3 };
  await open({ param, showMiniBar: false, showAttachment: false, month: true, backToRoot: true, navigator: fakeNavigator({ popToRoot }) });
  expect(load.mock.lastCall![0]).toMatchObject(param);
  dom.getByText("本月已签约");
  expect([dom.queryByText("待受理"), dom.queryByText("查看")]).toEqual([null, null]);
  // With `backToRoot`, the button must close all screens up to the root instead of only this one.
  await press("返回");
  expect(popToRoot).toHaveBeenCalledOnce();
});
