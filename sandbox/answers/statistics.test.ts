// @vitest-environment node
import dayjs from "dayjs";
import { beforeEach, expect, it } from "vitest";
import type { ClueSource, DailyCounts, Period, TodayStatistics } from "@/net/records/MarketingStatistics";
import { visitsOf } from "../figures/visits";
import { noteForward } from "../http/forwards";
import { noteVisit } from "../http/noteVisit";
import { requestBy } from "../platform/requestBy";
import { example } from "../seed/examples";
import { shares } from "./shares";
import { statistics } from "./statistics";

let request: ReturnType<typeof requestBy>;
beforeEach(() => void (request = requestBy()));

const dayAgo = (days: number) => dayjs().subtract(days, "day").format("YYYY-MM-DD");
const week: Period = { startDate: dayAgo(7), endDate: dayAgo(0) };
const ever: Period = { startDate: "2018-01-01", endDate: dayAgo(0) };

type Trend = "getStatisticTrendReceiver" | "getStatisticTrendShareSelf" | "getStatisticTrendShareOther" | "getStatisticInVestor";
const trend = (name: Trend, period = week) => statistics[name]!(period, request) as DailyCounts;
const today = () => statistics.getStatisticToday!({}, request) as Required<TodayStatistics>;
const sources = () => statistics.getStatisticClue!(ever, request) as Required<ClueSource>[];
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

it("says for every day what today's numbers and the totals say", () => {
  const { receiverNumber, totalReceiverNumber, shareSelfNumber, totalShareSelfNumber, shareOtherNumber, totalShareOtherNumber } = today();
  const days = [7, 6, 5, 4, 3, 2, 1, 0].map(dayAgo);
  for (const [name, last] of [
    ["getStatisticTrendReceiver", receiverNumber],
    ["getStatisticTrendShareSelf", shareSelfNumber],
    ["getStatisticTrendShareOther", shareOtherNumber],
  ] as const) {
    expect(Object.keys(trend(name))).toEqual(days);
    expect(Object.values(trend(name)).at(-1)).toBe(last);
  }
  const all = (name: Trend) => sum(Object.values(trend(name, ever)));
  expect(all("getStatisticInVestor")).toBe(totalReceiverNumber);
  expect([all("getStatisticTrendShareSelf"), all("getStatisticTrendShareOther")]).toEqual([totalShareSelfNumber, totalShareOtherNumber]);
  expect(sum(sources().map(({ accessCount }) => accessCount))).toBe(visitsOf(request.state, example.adviser.id).length);
});

it("counts a share, who opens it and who passes it on, under what lies behind it", () => {
  const before = { ...today(), looks: sources() };
  const entry = { "respondent.realm": "CONTENT", "respondent.entityId": 1, "association.realm": "TEACH", "association.entityId": 2 };
  shares.momentForward!({ id: "s1", type: "SHARE_CHAT", ...entry }, request);
  const forward = noteForward(request.state, noteVisit(request.state, "s1")!.viewId)!;
  noteVisit(request.state, forward.id);

  expect(today()).toMatchObject({
    receiverNumber: before.receiverNumber + 2,
    totalReceiverNumber: before.totalReceiverNumber + 2,
    shareSelfNumber: before.shareSelfNumber + 1,
    shareOtherNumber: before.shareOtherNumber + 1,
  });
  const teaching = (rows: Required<ClueSource>[]) => rows.find(({ realm }) => realm === "TEACH") ?? { accessCount: 0, userCount: 0 };
  const { accessCount, userCount } = teaching(before.looks);
  expect(teaching(sources())).toMatchObject({ accessCount: accessCount + 2, userCount: userCount + 2 });
});

it("refuses a period that is none", () => {
  expect(() => trend("getStatisticInVestor", { startDate: "0001-01-01", endDate: "tomorrow" })).toThrow("统计时间段有误");
});
