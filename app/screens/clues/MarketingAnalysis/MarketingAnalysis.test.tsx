/*
 * Runs the whole statistics screen against a stubbed API and reads the result as a user would,
 * from region names, buttons and the text alternative of the chart. Before each test, the three
 * single statistics fail and the stubbed trend calls answer with `countDays`. Since every value
 * equals the length of the requested period, the description of a curve tells which period it was
 * loaded for: 7 for a week, 30 for a month. Tests then replace single replies to simulate late,
 * missing or failed data.
 */
import { act, screen as dom, within } from "@testing-library/react";
import dayjs from "dayjs";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/net/api";
import type { DailyCounts, Period } from "@/net/records/MarketingStatistics";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { MarketingAnalysis } from "./MarketingAnalysis";

const busy = { success: false, msg: "服务繁忙" };

/** Simulates a statistic. The value of each day is the length of the requested period. */
function countDays({ startDate, endDate }: Period) {
  // Both ends belong to the period, so 2026-03-01 to 2026-03-08 gives length 7 but eight days,
  // each with the value 7.
  const length = dayjs(endDate).diff(startDate, "day");
  const days = Array.from({ length: length + 1 }, (_, index) => dayjs(startDate).add(index, "day").format("YYYY-MM-DD"));
  return { success: true, param: Object.fromEntries(days.map((day) => [day, length])) as DailyCounts };
}

beforeEach(async () => {
  await signIn();
  spaceOutTaps();
  // Fakes nothing but `Date`. Timers and promises stay real, so rendering and replies proceed
  // without being advanced by hand.
  vi.useFakeTimers({ now: new Date(2026, 2, 8, 9), toFake: ["Date"] });
  vi.spyOn(api, "getStatisticToday").mockResolvedValue(busy);
  vi.spyOn(api, "getStatisticClue").mockResolvedValue(busy);
  vi.spyOn(api, "marketingUserPreferNum").mockResolvedValue(busy);
  vi.spyOn(api, "getStatisticTrendReceiver").mockImplementation(async (period) => countDays(period));
  vi.spyOn(api, "getStatisticTrendShareSelf").mockImplementation(async (period) => countDays(period));
  vi.spyOn(api, "getStatisticInVestor").mockImplementation(async (period) => countDays(period));
});

const open = () => renderAsync(<MarketingAnalysis />);
const block = (name: string) => within(dom.getByRole("region", { name }));
const choose = async (name: string, period: string) => {
  // Matches 近7天, 近30天 and 自定义筛选, whichever the button shows now. Once custom dates are picked, the
  // label is a date range and this pattern no longer finds it.
  await press(block(name).getByRole("button", { name: /^近|^自/ }));
  await press(within(dom.getByRole("dialog")).getByRole("button", { name: period }));
};
/** Returns the description of the curve, and the days on its axis. */
const curve = (name: string) => [
  block(name).getByRole("img").getAttribute("aria-label"),
  block(name)
    .getAllByText(/^\d\d-\d\d$/)
    .map(({ textContent }) => textContent),
];

/**
 * Offsets 0, 2, 4 and 7 from March 1. Those of the month are 0, 10, 20 and 30 from February 6.
 */
const week = ["03-01", "03-03", "03-05", "03-08"];
const month = ["02-06", "02-16", "02-26", "03-08"];

it("shows the period that was chosen last, even if the previous one loads later", async () => {
  await open();
  // Replaced when the next request starts. Calling it then answers that request, the one for 30
  // days.
  let answer = () => {};
  vi.mocked(api.getStatisticTrendReceiver).mockImplementationOnce(
    (period) => new Promise((resolve) => (answer = () => resolve(countDays(period)))),
  );
  await choose("访问趋势", "近30天");
  await choose("访问趋势", "近7天");
  // The reply for 30 days arrives after the one for 7 days. If it won, the description would say
  // 30.
  await act(async () => answer());
  expect(curve("访问趋势")).toEqual(["2026-03-01至2026-03-08：访客人数最新7，最高7，最低7", week]);
});

it("keeps the curve and its days if another period can't be loaded, and chooses the period separately for each block", async () => {
  await open();
  vi.mocked(api.getStatisticTrendReceiver).mockResolvedValueOnce(busy);
  await choose("访问趋势", "近30天");
  expect(curve("访问趋势")).toEqual(["2026-03-01至2026-03-08：访客人数最新7，最高7，最低7", week]);

  // The failed choice still changed the period of the block, so this series is requested for 30
  // days, while the other block stays at 7.
  await press(dom.getByRole("tab", { name: "分享次数" }));
  expect(curve("访问趋势")).toEqual(["2026-02-06至2026-03-08：分享次数最新30，最高30，最低30", month]);
  expect(curve("新增趋势")).toEqual(["2026-03-01至2026-03-08：访客人数最新7，最高7，最低7", week]);

  // The series in this block has `isClearedByFailure`, so the same failure yields zeros on the
  // axis of the new period.
  vi.mocked(api.getStatisticInVestor).mockResolvedValueOnce(busy);
  await choose("新增趋势", "近30天");
  expect(curve("新增趋势")).toEqual(["2026-02-06至2026-03-08：访客人数最新0，最高0，最低0", month]);
});

it("includes visits until today in China's time zone", async () => {
  // It is still 16:10 on March 8 in UTC, so a day taken from UTC would be one too early.
  vi.setSystemTime(new Date("2026-03-09T00:10:00+08:00"));
  await open();
  expect(api.getStatisticClue).toHaveBeenCalledWith({ startDate: "2018-01-01", endDate: "2026-03-09" });
  expect(curve("访问趋势")[0]).toContain("2026-03-02至2026-03-09");
});

it("shows the visitors' interests while the sources are still loading", async () => {
  // A promise that never settles keeps this block loading for the whole test.
  vi.mocked(api.getStatisticClue).mockReturnValue(new Promise(() => {}));
  const statistic = JSON.stringify([{ name: "养老规划", weight: 3 }]);
  vi.mocked(api.marketingUserPreferNum).mockResolvedValue({ success: true, param: { statistic } });
  await open();
  expect(dom.queryByRole("region", { name: "投资偏好" })).not.toBeNull();
});

it("shows zeros, an empty ring and no interests if nothing can be loaded", async () => {
  // The other calls without a reply of their own already fail by default. With no earlier curve to
  // keep, the block draws a zero at each of the four ticks.
  vi.mocked(api.getStatisticTrendReceiver).mockResolvedValue(busy);
  await open();
  expect(dom.getAllByText("累计：0")).toHaveLength(3);
  expect(curve("访问趋势")).toEqual(["2026-03-01至2026-03-08：访客人数最新0，最高0，最低0", week]);
  block("访问来源分析").getByText("暂无数据");
  expect(dom.queryByText("投资偏好")).toBeNull();
});
