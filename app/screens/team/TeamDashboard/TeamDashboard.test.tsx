/*
 * Drives the whole dashboard against a mocked server, covering which department it opens, how it
 * switches, what it shows after failures and how it shares the app. Each department's figures
 * contain its code, so the text on the page tells whose figures they are. The switch screen never
 * opens: the tests take the callback that was pushed for it and call that themselves.
 */
import { act, cleanup, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { enumType, global } from "@/common";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { notifyEnterpriseSettingsChange } from "@/store/enterpriseSettingsChange";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import type { DepartmentSwitchParams } from "../DepartmentSwitch/DepartmentSwitch";
import { TeamDashboard, type TeamDashboardParams } from "./TeamDashboard";

const east = { code: "D1", name: "华东中心" };
const hangzhou = { code: "D12", name: "杭州分公司" };
const busy = { success: false, code: 1, msg: "服务繁忙" };
/**
 * Stands in for `pushModal` and keeps its params, from which `choose` takes the callback.
 */
const push = vi.fn<(name: string, params?: object) => void>();

const open = (params: TeamDashboardParams = { isFirstEntry: true }) => renderAsync(<TeamDashboard {...params} />);
/**
 * Plays the part of the switch screen. Pressing the button records a push, and calling the
 * `refresh` in its params hands the choice back to the dashboard.
 */
const choose = async (title: string, code: string) => {
  await press("切换团队");
  await act(async () => (push.mock.lastCall![1] as DepartmentSwitchParams).refresh!({ title, currentDept: { code } }));
};

// Sets up the usual case: the edition with targets, no stored department, and a server that knows
// one department, D1.
beforeEach(async () => {
  spaceOutTaps();
  global.appSystemVersion = enumType.systemType.KRO;
  // A choice left by an earlier test would keep the dashboard from loading the departments at all.
  await storage.delete(global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT);
  await signIn();
  vi.spyOn(api, "getMyDeptList").mockResolvedValue({ success: true, data: [east] });
  vi.spyOn(api, "getMyTeam").mockResolvedValue({ success: true, data: {} });
  // Echoes the requested code, so D12 is answered with "D12的".
  vi.spyOn(api, "getMyTeamTargetComplete").mockImplementation(async ({ value }) => ({
    success: true,
    data: { signAmountStr: `${value}的` },
  }));
  vi.spyOn(api, "getMyTeamList").mockResolvedValue({ success: true, data: [], results: 0 });
  vi.spyOn(api, "getTeamStatistics").mockResolvedValue({ success: true, data: {} });
  // `mockReset` returns the mock itself, so this both clears the earlier calls and installs it.
  vi.spyOn(TeamDashboard.prototype, "pushModal").mockImplementation(push.mockReset());
});

it("opens the department that was chosen last, or else the first one", async () => {
  await open();
  dom.getByRole("heading", { name: "华东中心" });
  dom.getByText("D1的");
  // Falling back to the first department doesn't count as a choice, so nothing may be stored.
  expect(await storage.get(global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT)).toBeNull();
  cleanup();

  // Forgets the call from the first half. Otherwise the last assertion would fail although the
  // stored department was used.
  vi.mocked(api.getMyDeptList).mockClear();
  await storage.save(global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT, hangzhou);
  await open();
  dom.getByRole("heading", { name: "杭州分公司" });
  dom.getByText("D12的");
  expect(api.getMyDeptList).not.toHaveBeenCalled();
});

it("never shows figures of the previous department, neither late ones nor after a failure", async () => {
  // The placeholder is replaced at once, because a promise runs its executor synchronously.
  let reply = () => {};
  const late = new Promise<void>((resolve) => (reply = resolve));
  // Holds back only the first request, the one for D1. The request for D12 gets the usual answer
  // immediately and so overtakes it.
  vi.mocked(api.getMyTeamTargetComplete).mockImplementationOnce(async () => {
    await late;
    return { success: true, data: { signAmountStr: "旧的" } };
  });
  await open();
  await choose("杭州分公司", "D12");
  dom.getByText("D12的");
  // The figures of D1 arrive only now, when D12 is already on the page.
  await act(async () => reply());
  dom.getByText("D12的");
  expect(dom.queryByText("旧的")).toBeNull();

  // Fails once, so the retry below reaches the usual answer and shows "D13的".
  vi.mocked(api.getMyTeamTargetComplete).mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await choose("南京分公司", "D13");
  dom.getByRole("heading", { name: "南京分公司" });
  dom.getByText("服务繁忙");
  expect(dom.queryByText("D12的")).toBeNull();
  await press(/点击重试/);
  dom.getByText("D13的");
});

it("can load again or switch the team if the departments couldn't be loaded", async () => {
  // One refusal is for the opening and one for the retry, so the failure is still showing when the
  // team is switched.
  vi.mocked(api.getMyDeptList).mockResolvedValueOnce(busy).mockResolvedValueOnce(busy);
  await open();
  await press(/服务繁忙.*点击重试/);
  await choose("杭州分公司", "D12");
  dom.getByText("D12的");
  expect(dom.queryByText("服务繁忙")).toBeNull();
});

// Success and refusal both notify the dashboard after the choice, and neither may replace it.
it.each([
  ["departments", { success: true, data: [east] }],
  ["refusal", busy],
])("keeps the department that was chosen before the %s arrived", async (_, reply) => {
  let arrive = () => {};
  // The request stays open until `arrive` is called, which leaves time to choose D12 first.
  vi.mocked(api.getMyDeptList).mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve(reply))));
  await open();
  await choose("杭州分公司", "D12");
  await act(async () => arrive());
  expect(dom.getByRole("heading", { level: 1 }).textContent).toBe("杭州分公司");
  dom.getByText("D12的");
});

it("shows targets as soon as the edition is known", async () => {
  // Starts in the edition without targets. The member is there so that the card's own target row
  // is checked too.
  global.appSystemVersion = enumType.systemType.KRO_MARKET;
  vi.mocked(api.getMyTeamList).mockResolvedValue({ success: true, data: [{ id: 102, name: "叶知秋" }], results: 1 });
  await open();
  dom.getByText("签约金额：");
  expect(dom.queryByText(/^签约目标/)).toBeNull();
  global.appSystemVersion = enumType.systemType.KRO;
  // Assigning the global renders nothing by itself. The notification makes the mounted components
  // read it again.
  act(notifyEnterpriseSettingsChange);
  // The first match is the row of the performance panel, the second, with the colon, that of the
  // member card. Both tabs are therefore in the page at once.
  expect(dom.getAllByText(/^签约目标/).map(({ textContent }) => textContent)).toEqual(["签约目标", "签约目标："]);
});

it("sends a colleague the link to the app", async () => {
  const share = vi.spyOn(ShareUtil, "share").mockReturnValue();
  vi.spyOn(api, "passportOtherParams").mockResolvedValue({ success: true, data: "https://app.example" });
  await open();
  await press("邀请使用");
  await press("微信好友");
  const text = "林晓峰邀请您使用理财顾问客户端，一站式学习、获客、工作平台。";
  // The picture is named after the enterprise id of the signed-in user.
  const picture = expect.stringContaining("/11.png");
  expect(share.mock.calls).toEqual([
    [text, picture, "https://app.example", "Tavix客户端", enumType.sharePlatform.WX, expect.any(Function)],
  ]);
});
