import { useState, useSyncExternalStore } from "react";
import { api, DateX, dayText, asNumber } from "@/common";
import type { LineChartPoint } from "@/components/Chart/lineScales";
import type { ApiResult } from "@/net/call";
import type { statistics } from "@/net/calls/statistics";
import { normalizeReply } from "@/net/normalizeReply";
import { Query } from "@/net/Query";
import type { DailyCounts } from "@/net/records/MarketingStatistics";
import { refusedReply } from "@/net/refusedReply";
import { currentPeriod, type Period, periodUntilToday } from "./period";

/** A statistic with a value for each day. */
export interface Series {
  name: string;
  unit: string;
  call: Extract<keyof typeof statistics, `getStatisticTrend${string}` | "getStatisticInVestor">;
  /** Shows zeros if another period can't be loaded. By default, the previous curve stays. */
  isClearedByFailure?: boolean;
}

/** The points of a curve, and the ticks of the same period. Ticks of another period would put the points at wrong dates. */
interface Curve {
  points: LineChartPoint[];
  ticks: number[];
}

/** Loads the series that is shown. The others keep their last curves, and are loaded again when they are shown. */
export function useCurves(all: readonly [Series, ...Series[]]) {
  const [period, setPeriod] = useState(() => periodUntilToday("week"));
  const [shown, setShown] = useState(0);
  const [queries] = useState(() => all.map(({ call }) => new Query(() => loadCurve(call, period))));
  const { subscribe, getState } = queries[shown]!;
  const { data: curve = emptyCurve(period) } = useSyncExternalStore(subscribe, getState);

  const show = (index: number, over: Period) => {
    setShown(index);
    setPeriod(over);
    const { call, isClearedByFailure } = all[index]!;
    const query = queries[index]!;
    query.setLoader(() => loadCurve(call, over));
    void (isClearedByFailure ? query.reloadOrClear() : query.reload());
  };
  return {
    period,
    series: all[shown]!,
    curve,
    choosePeriod: (chosen: Period) => show(shown, chosen),
    chooseSeries: (index: number) => show(index, period),
  };
}

async function loadCurve(call: Series["call"], period: Period): Promise<ApiResult<Curve>> {
  const { start, end, ticks } = currentPeriod(period);
  const { data, ...reply } = normalizeReply(await api[call]({ startDate: dayText(start), endDate: dayText(end) }));
  if (!reply.success) return reply;
  return data ? { ...reply, data: { points: pointsOf(data), ticks } } : refusedReply();
}

const emptyCurve = ({ ticks }: Period): Curve => ({ points: ticks.map((time) => ({ time, value: 0 })), ticks });

const pointsOf = (counts: DailyCounts): LineChartPoint[] =>
  Object.entries(counts)
    .map(([day, count]) => ({ time: new DateX(day).$timestamp, value: asNumber(count) ?? 0 }))
    .filter(({ time }) => Number.isFinite(time));
