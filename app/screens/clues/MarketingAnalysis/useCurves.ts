import dayjs from "dayjs";
import { useRef, useState } from "react";
import { api } from "@/common";
import { untrusted } from "@/common/untrusted";
import type { LineChartPoint } from "@/components/Chart/lineScales";
import type { statistics } from "@/net/calls/statistics";
import type { DailyCounts } from "@/net/records/MarketingStatistics";
import type { Period } from "./period";

export type DailyCall = Extract<keyof typeof statistics, `getStatisticTrend${string}` | "getStatisticInVestor">;

/** The days keep the axis that they were asked for with: above another they would stand at wrong dates. */
interface Curve {
  points: LineChartPoint[];
  ticks: number[];
}

/** Of each call what its newest question brought. Zeros until one has worked; after a later failure the curve stays. */
export function useCurves(first: Period) {
  const [curves, setCurves] = useState<Partial<Record<DailyCall, Curve>>>({});
  const [zeros] = useState<Curve>(() => ({ points: first.ticks.map((time) => ({ time, value: 0 })), ticks: first.ticks }));
  const newest = useRef<Partial<Record<DailyCall, Period>>>({});

  const load = async (call: DailyCall, { ...period }: Period) => {
    newest.current[call] = period;
    const { success, param } = await api[call]({ startDate: dayText(period.start), endDate: dayText(period.end) });
    if (!success || !param || newest.current[call] !== period) return;
    setCurves((others) => ({ ...others, [call]: { points: pointsOf(param), ticks: period.ticks } }));
  };
  return { curveOf: (call: DailyCall) => curves[call] ?? zeros, load };
}

const dayText = (time: number) => dayjs(time).format("YYYY-MM-DD");

const pointsOf = (counts: DailyCounts): LineChartPoint[] =>
  Object.entries(counts)
    .map(([day, count]) => ({ time: dayjs(day).valueOf(), value: untrusted.number(count) ?? 0 }))
    .filter(({ time }) => Number.isFinite(time));
