/*
 * Renders the sign-up screen with mocked API calls and checks what it requests, shows and opens.
 * `beforeEach` sets up an internal adviser with two customers and no external advisers, and each
 * test then replaces just the replies it is about. Screens are never really opened: `pushModal` is
 * replaced by `push`, whose calls are compared. Events that come from outside the screen, such as
 * a choice in the drawer, are sent by hand through `screen` or `GlobalNotification`.
 */
import { act, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { GlobalNotification, screenName } from "@/common";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { SignupRecord } from "@/net/records/SignupRecord";
import { mockCall, renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { SignUps } from "./SignUps";

const wang = { id: 7, customerId: 1001, customerName: "王建国" };
/**
 * Has no `id`, so its sign-up information can't be opened and the screen shows a message instead.
 */
const nameless = { customerId: 1002, customerName: "" } as SignupRecord;

const push = vi.fn<(name: string, params?: object) => void>();
const screen = createRef<SignUps>();

const open = () => renderAsync(<SignUps ref={screen} activityId="HD1" />);
/**
 * `results` is set to the number of rows because the header's count is taken from it, not from the
 * rows.
 */
const rowsOf = (call: "activitySignUpRecord" | "signupRecordCustomerNew", ...data: SignupRecord[]) =>
  vi.spyOn(api, call).mockResolvedValue({ success: true, data, results: data.length });

beforeEach(async () => {
  spaceOutTaps();
  await signIn({ independent: 0 });
  rowsOf("activitySignUpRecord", wang, nameless);
  vi.spyOn(api, "outsideadvisorIsExist").mockResolvedValue({ success: true, data: false });
  // `mockReset` returns the mock itself, so this also clears the calls that an earlier test left
  // in `push`.
  vi.spyOn(SignUps.prototype, "pushModal").mockImplementation(push.mockReset());
});

// The adviser's id is 101 in both cases. Only the field that carries it differs.
it.each([
  [0, { innerAdvisorId: 101 }],
  [1, { outSideAdvisorId: 101 }],
])("requests the customers of an adviser whose `independent` is %i with the right field", async (independent, key) => {
  await signIn({ independent });
  await open();
  const paging = { pageNo: 1, pageSize: 20, token: "t" };
  // Compares the whole list of calls, so a second request would fail the test as well.
  expect(vi.mocked(api.activitySignUpRecord).mock.calls).toEqual([[{ ...paging, acNo: "HD1", ...key }]]);
  expect(dom.getByText(/^我的客户已报名/).textContent).toBe("我的客户已报名2人");
  expect(dom.queryByRole("tab")).toBeNull();
});

it("shows only new customers after they have been selected in the drawer", async () => {
  rowsOf("signupRecordCustomerNew", { id: 8, customerId: 1007, customerName: "钱文彬" });
  await open();
  // Has to come before the choice, as the screen passes this event on to its `DrawerMenu`.
  await act(async () => screen.current!.onNavigatorEvent({ id: "didAppear" }));
  // The screen reads only the index: 1 selects `signUpFilters[1]`, whose call is
  // `signupRecordCustomerNew`.
  await act(async () => GlobalNotification.updateLeftDrawerCurrentListeners({ index: 1, option: { title: "新客户" } }));
  dom.getByText("钱文彬");
  expect(dom.queryByText("王建国")).toBeNull();
  expect(dom.getByText(/^我的客户已报名/).textContent).toBe("我的客户已报名1人");
});

it("removes the previous filter's customers if the selected ones can't be loaded", async () => {
  vi.spyOn(api, "signupRecordCustomerNew").mockResolvedValue({ success: false, msg: "服务繁忙" });
  await open();
  dom.getByText("王建国");
  await act(async () => screen.current!.onNavigatorEvent({ id: "didAppear" }));
  await act(async () => GlobalNotification.updateLeftDrawerCurrentListeners({ index: 1, option: { title: "新客户" } }));
  dom.getByText("服务繁忙");
  expect(dom.queryByText("王建国")).toBeNull();
  // The count disappears too, since the new filter mounts a new list whose total starts as
  // undefined.
  expect(dom.queryByText(/^我的客户已报名/)).toBeNull();
});

it("opens a customer's page or the list of former customers, and the remarks of a sign-up", async () => {
  // One reply for each of the three taps below: a current customer, a former one, and a failed
  // check.
  const check = vi.spyOn(api, "checkOnceCustomer").mockResolvedValueOnce({ success: true, data: false });
  check.mockResolvedValueOnce({ success: true, data: true }).mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  for (let tap = 0; tap < 3; tap++) await press(/^王建国/);
  dom.getByText("服务繁忙");
  // Each row has this button. The first row opens the information with id 7, the second one has no
  // id and causes the message.
  for (const button of dom.getAllByRole("button", { name: "查看报名信息" })) await press(button);
  dom.getByText("报名信息id为空");
  // There is no entry for the third tap, because a failed check opens nothing.
  expect(push.mock.calls).toEqual([
    [screenName.INVESTOR_DETAIL, expect.objectContaining({ title: "客户信息", investor: { id: 1001 } })],
    [screenName.DISCOVERY_ACTIVITY_APPLY_INVESTOR_INVALID],
    [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_INFO, { id: 7 }],
  ]);
});

it("removes the tabs when the last customer of an external adviser is signed off", async () => {
  const hasPartners = vi.fn<typeof api.outsideadvisorIsExist>().mockResolvedValue({ success: true, data: true });
  mockCall("outsideadvisorIsExist", hasPartners);
  await open();
  expect(dom.getAllByRole("tab")).toHaveLength(2);
  hasPartners.mockResolvedValue({ success: true, data: false });
  // Makes the screen ask again, and this time the reply is false.
  await act(async () => invalidate("outsideadvisorIsExist"));
  expect(dom.queryByRole("tab")).toBeNull();
  dom.getByText("王建国");
});

it("has a tab for external advisers, without a filter", async () => {
  const partner = { outsideAdvisorId: 102, outsideAdvisorName: "周明远", outsideAdvisorCusCount: 2 };
  vi.spyOn(api, "outsideadvisorIsExist").mockResolvedValue({ success: true, data: true });
  vi.spyOn(api, "outsideadvisorList").mockResolvedValue({ success: true, data: [partner], results: 1 });
  vi.spyOn(api, "outsideadvisorCount").mockResolvedValue({ success: true, data: { outsideAdvisorAllCusCount: 2 } });
  await open();
  dom.getByRole("button", { name: "客户分类" });
  await press("外部顾问客户", "tab");
  expect(dom.queryByRole("button", { name: "客户分类" })).toBeNull();
  // The 2 comes from `outsideadvisorCount`. The list itself has a single row.
  expect(dom.getByText(/^外部顾问的客户已报名/).textContent).toBe("外部顾问的客户已报名2人");
  await press(/^周明远/);
  expect(push.mock.calls).toEqual([[screenName.DISCOVERY_ACTIVITY_APPLY_EXTERNAL, { activityId: "HD1", item: partner }]]);
});

it("keeps its header and offers a retry if the check for external advisers fails", async () => {
  // Only the first check fails. The retry gets the reply from `beforeEach`, which is a success
  // without external advisers.
  vi.spyOn(api, "outsideadvisorIsExist").mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  dom.getByText("报名记录");
  dom.getByText("服务繁忙");
  await press(/点击重试/);
  expect(dom.getByText("王建国")).toBeDefined();
});
