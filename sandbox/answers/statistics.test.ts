// @vitest-environment node
import dayjs from "dayjs";
import { expect, it } from "vitest";
import type { ClueSource, DailyCounts } from "@/net/records/MarketingStatistics";
import { recordForward } from "../changes/recordForward";
import { recordVisit } from "../changes/recordVisit";
import { requestBy } from "../platform/requestBy";
import { shares } from "./shares";
import { statistics } from "./statistics";

const request = requestBy();
const dayAgo = (days: number) => dayjs().subtract(days, "day").format("YYYY-MM-DD");

it("returns every day of a period in order, including days without visitors", () => {
  const counts = statistics.getStatisticTrendReceiver!({ startDate: dayAgo(60), endDate: dayAgo(0) }, request) as DailyCounts;
  expect(Object.keys(counts)).toEqual(Array.from({ length: 61 }, (_, index) => dayAgo(60 - index)));
  expect(counts[dayAgo(60)]).toBe(0);
});

it("counts visits to an entry of the moments, also through a friend's forward, under the content that it links to", () => {
  const teaching = () => {
    const sources = statistics.getStatisticClue!({ startDate: dayAgo(0), endDate: dayAgo(0) }, request) as Required<ClueSource>[];
    return sources.find(({ realm }) => realm === "TEACH") ?? { accessCount: 0, userCount: 0 };
  };
  const { accessCount, userCount } = teaching();
  const entry = { "respondent.realm": "CONTENT", "respondent.entityId": 1 } as const;
  shares.momentForward!({ id: "s1", type: "SHARE_CHAT", ...entry, "association.realm": "TEACH", "association.entityId": 2 }, request);
  const forward = recordForward(request.state, recordVisit(request.state, "s1")!.viewId)!;
  recordVisit(request.state, forward.id);
  expect(teaching()).toMatchObject({ accessCount: accessCount + 2, userCount: userCount + 2 });
});

it("refuses an invalid period", () => {
  const ask = () => statistics.getStatisticInVestor!({ startDate: "0001-01-01", endDate: "tomorrow" }, request);
  expect(ask).toThrow("统计时间段有误");
});
