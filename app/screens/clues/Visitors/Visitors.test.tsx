/*
 * Checks the visitor list screen: the badge on the entrance to the new visitors, the total, and
 * the requests made for each sort order. Each test starts signed in, with 84 visitors and 6 new
 * ones today, and a spy takes the place of navigation. What the adviser has seen is kept in
 * storage, so a test either saves it before opening the screen or lets a press on the entrance do
 * so.
 */
import { act, cleanup, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { global, screenName } from "@/common";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import { saveSeenNewVisitors } from "@/storage/seenNewVisitors";
import { mockCall, renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { Visitors } from "./Visitors";

const push = vi.fn<(screen: string) => void>();

beforeEach(async () => {
  spaceOutTaps();
  global.appUserConfig = {};
  await signIn();
  vi.spyOn(Visitors.prototype, "pushModal").mockImplementation(push.mockReset());
  vi.spyOn(api, "getInvestorList").mockResolvedValue({ success: true, param: { content: [{ nickName: "海阔天空" }], totalElements: 84 } });
  vi.spyOn(api, "getTodayNew").mockResolvedValue({ success: true, param: { content: [], totalElements: 6 } });
});

const open = () => renderAsync(<Visitors />);
/**
 * The badge's number follows the title directly, so "今日新增6" means 6 unseen visitors and the bare
 * title means no badge.
 */
const entrance = () => dom.getByRole("button", { name: /今日新增/ }).textContent;

it("counts today's new visitors until the adviser has seen them", async () => {
  // These 4 must not be subtracted: the badge is expected to show all 6, not 2.
  await saveSeenNewVisitors({ date: "2026-03-07", newAdds: 4 });
  await open();
  expect([entrance(), dom.getByText(/^共/).textContent]).toEqual(["今日新增6", "共84人"]);
  await press(/今日新增/);
  expect(push.mock.lastCall![0]).toBe(screenName.LEADS_TRACK_INCREASE);
  expect(entrance()).toBe("今日新增");

  // A newly mounted screen starts with fresh state, so a missing badge here shows that the press
  // was stored.
  cleanup();
  await open();
  expect(entrance()).toBe("今日新增");
});

it("shows no badge if the adviser has seen the new visitors before they were counted", async () => {
  await saveSeenNewVisitors({ date: "2026-03-07", newAdds: 4 });
  let answer = () => {};
  const counted = new Promise<void>((resolve) => (answer = resolve));
  // Holds the count back until answer is called, so that the press comes while the total is still
  // unknown.
  vi.mocked(api.getTodayNew).mockImplementation(() => counted.then(() => ({ success: true, param: { content: [], totalElements: 6 } })));
  await open();
  await press("今日新增");
  await act(async () => answer());
  expect(entrance()).toBe("今日新增");
});

it("counts visitors who arrive after the adviser has seen the others", async () => {
  const page = (totalElements: number) => ({ success: true, param: { content: [], totalElements } });
  const counting = mockCall("getTodayNew", async () => page(6));
  await open();
  await press(/今日新增/);
  // The total rises to 8 after 6 were seen, which leaves 2 for the badge.
  counting.mockImplementation(async () => page(8));
  await act(async () => invalidate("getTodayNew"));
  expect(entrance()).toBe("今日新增2");
});

it("shows no number of visitors if they can't be loaded", async () => {
  vi.mocked(api.getInvestorList).mockResolvedValue({ success: false });
  await open();
  expect(dom.getByText(/^共/).textContent).toBe("共-人");
});

it("loads the visitors in the chosen order, and again if it is chosen again", async () => {
  await open();
  // These are the labels of the menu button, which shows the current order. The second round
  // therefore chooses the order that is already set.
  for (const current of ["按最近访问", "按AI信任度"]) {
    await press(current);
    await press("按AI信任度", "menuitemradio");
  }
  // Opening the screen and each of the two choices load once, starting from page 0.
  const queries = vi.mocked(api.getInvestorList).mock.calls.map(([query]) => [query?.page, query?.sortBy]);
  expect(queries).toEqual([
    [0, "latestAccess"],
    [0, "trustRank"],
    [0, "trustRank"],
  ]);
});
