import { useRef, useState } from "react";
import { api, DateX, dayText, untrusted } from "@/common";
import { Latest } from "@/common/Latest";
import type { LineChartPoint } from "@/components/Chart/lineScales";
import type { statistics } from "@/net/calls/statistics";
import type { DailyCounts } from "@/net/records/MarketingStatistics";
import type { Period } from "./period";

/** What is counted day by day. */
export interface Series {
  name: string;
  unit: string;
  call: Extract<keyof typeof statistics, `getStatisticTrend${string}` | "getStatisticInVestor">;
  /** A failure leaves zeros. Otherwise the curve from before stays. */
  isClearedByFailure?: boolean;
}

/** The days keep the axis that they were asked for with: above another they would stand at wrong dates. */
interface Curve {
  points: LineChartPoint[];
  ticks: number[];
}

/** Of each series what the newest question brought. Where there is nothing to show, zeros fill the period. */
export function useCurves({ ticks }: Period) {
  const [curves, setCurves] = useState<Partial<Record<Series["call"], Curve>>>({});
  const questions = useRef<Partial<Record<Series["call"], Latest<Period>>>>({});

  const load = async ({ call, isClearedByFailure }: Series, period: Period) => {
    const question = (questions.current[call] ??= new Latest());
    const reply = await question.ask(period, ({ start, end }) => api[call]({ startDate: dayText(start), endDate: dayText(end) }));
    if (!reply) return;
    const { success, param } = reply;
    const curve = success && param ? { points: pointsOf(param), ticks: period.ticks } : undefined;
    if (curve || isClearedByFailure) setCurves((others) => ({ ...others, [call]: curve }));
  };
  const curveOf = ({ call }: Series): Curve => curves[call] ?? { points: ticks.map((time) => ({ time, value: 0 })), ticks };
  return { curveOf, load };
}

const pointsOf = (counts: DailyCounts): LineChartPoint[] =>
  Object.entries(counts)
    .map(([day, count]) => ({ time: new DateX(day).$timestamp, value: untrusted.number(count) ?? 0 }))
    .filter(({ time }) => Number.isFinite(time));
