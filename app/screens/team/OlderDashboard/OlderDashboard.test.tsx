/*
 * Runs the dashboard on a mocked adviser and mocked team figures, and checks what it shows, what
 * it opens and which requests it sends. Departments are chosen by sending the drawer's
 * notification with an index, without rendering a drawer. The mocks for loading and for opening
 * screens are shared and reset before each test.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { enumType, global, GlobalNotification, screenName } from "@/common";
import type { UserDepartment } from "@/common/User";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { OlderDashboard } from "./OlderDashboard";

/**
 * Builds a managed department that isn't the default, unless `rest` says otherwise. The name
 * follows from the code: "A" gives "A部".
 */
const department = (deptCode: string, rest: Partial<UserDepartment> = {}): UserDepartment => ({
  deptName: `${deptCode}部`,
  deptCode,
  defaultDept: false,
  manager: true,
  ...rest,
});

/**
 * `reservedInvestorNum` is left out, which is why the first test expects "0人" for it.
 */
const summary: TeamSummary = {
  currentMember: 8,
  memberChange: 4,
  completes: [{ key: "已达成", count: 3, percent: 37.5 }],
  investorSummary: { investorNum: 21, newReservedInvestorNum: 5, thisMonthInvestorNum: 6 },
  resevervationSummary: { target: "90万元", totalReservateAmount: "70万元", totalAmount: "36万元", totalSignAmountStr: "1万元+5万美元" },
  resevervations: [{ productName: "稳盈", reservateAmount: "70万元", signAmountStr: "1万元" }],
};

const screen = createRef<OlderDashboard>();
const push = vi.fn<(name: string, params?: object) => void>();
const load = vi.fn<typeof api.getMyTeam>();

const mockDepartments = (...empDeptVoList: UserDepartment[]) =>
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true, data: { empDeptVoList } as MyInfo });
async function open(): Promise<void> {
  await renderAsync(<OlderDashboard ref={screen} />);
  // Sends the event by hand that a navigator would send. The screen passes it on to its drawer
  // menu.
  screen.current!.onNavigatorEvent({ id: "didAppear" });
}
/**
 * The index counts in the sorted list of managed departments. With the default setup that is B, A,
 * D, so 1 chooses A and 2 chooses D.
 */
const choose = (index: number) => act(async () => GlobalNotification.updateLeftDrawerCurrentListeners({ index }));
/**
 * Cuts the label off the text of the surrounding element: "人员增加（较上月）+4" gives "+4".
 */
const figure = (name: string) => dom.getByText(name).parentElement!.textContent.slice(name.length);

beforeEach(() => {
  spaceOutTaps();
  global.appSystemVersion = enumType.systemType.KRO;
  // B comes first as the default department, and C drops out because the adviser doesn't manage
  // it.
  mockDepartments(department("A"), department("B", { defaultDept: true }), department("C", { manager: false }), department("D"));
  vi.spyOn(api, "getMyTeam").mockImplementation(load.mockReset().mockResolvedValue({ success: true, data: summary }));
  vi.spyOn(OlderDashboard.prototype, "pushModal").mockImplementation(push.mockReset());
});

it("shows the default department, and opens its members and its sales by product", async () => {
  await open();
  dom.getByRole("heading", { name: "B部" });
  const names = ["人员增加（较上月）", "本月目标", "签约金额", "已签约客户数", "本月新增签约客户数", "本月签约客户数"];
  // The signed amount shows the converted total followed by the sum in its original currencies.
  expect(names.map(figure)).toEqual(["+4", "90万元", "折合36万元1万元+5万美元", "0人", "5人", "6人"]);
  dom.getByText("本月业绩完成度");

  fireEvent.click(dom.getByText("部门"));
  fireEvent.click(dom.getByText("产品销售"));
  const values = [
    { name: "预约金额", value: "70万元" },
    { name: "完成金额", value: "1万元" },
  ];
  expect(push.mock.calls).toEqual([
    [screenName.TEAM_DETAIL, { title: "B部", deptCode: "B" }],
    [screenName.TEAM_SALES, { data: [{ name: "稳盈", values }] }],
  ]);
});

it("never shows figures of the previous department, even if they arrive late", async () => {
  await open();
  let replyLate = () => {};
  // Holds back the reply for A until `replyLate` is called, which happens after D has been chosen.
  load.mockReturnValueOnce(new Promise((resolve) => (replyLate = () => resolve({ success: true, data: { currentMember: 99 } }))));
  await choose(1);
  dom.getByRole("heading", { name: "A部" });
  // The 8 members of B must be gone at once, although nothing has arrived for A yet.
  expect(figure("团队成员（人）")).toBe("-");
  load.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await choose(2);
  // The 99 members of A arrive while D shows its error, and must not replace it.
  await act(async () => replyLate());
  dom.getByText("服务繁忙");
  fireEvent.click(dom.getByText("部门"));
  expect(push.mock.lastCall).toEqual([screenName.TEAM_DETAIL, { title: "D部", deptCode: "D" }]);
  await press(dom.getByText("点击重试"));
  dom.getByRole("heading", { name: "D部" });
  expect(figure("团队成员（人）")).toBe("8");
  // D appears twice because of the retry. The held back request for A isn't repeated.
  expect(load.mock.calls.map(([query]) => query?.code)).toEqual(["B", "A", "D", "D"]);
});

it("hides targets in other editions, and shows zeros if the adviser manages no department", async () => {
  global.appSystemVersion = 3;
  mockDepartments(department("C", { manager: false }));
  await open();
  // Zeros instead of "-", because an empty summary counts as loaded.
  expect(["团队成员（人）", "预约金额", "签约金额", "注册客户数"].map(figure)).toEqual(["0", "0", "0", "0人"]);
  for (const text of ["本月业绩完成度", "本月目标"]) expect(dom.queryByText(text)).toBeNull();
  expect(load).not.toHaveBeenCalled();
});
