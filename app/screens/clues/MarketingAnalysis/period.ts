import dayjs, { type Dayjs } from "dayjs";
import { chinaDay } from "@/common/serverTime";

type PeriodChoice = "week" | "month" | "custom";

/** A range of days in China. Each day is stored as its midnight in the phone's time zone. */
export interface Period {
  choice: PeriodChoice;
  start: number;
  end: number;
  /** The days with a label on the axis. */
  ticks: number[];
}

const MAX_TICKS = 4;

const today = () => dayjs(chinaDay());

export function customPeriod(start: Date, end: Date): Period {
  return periodOf("custom", dayjs(start), dayjs(end));
}

const lengths = { week: 7, month: 30 };

/** Returns the period that begins 7 or 30 days ago and includes today. */
export function periodUntilToday(choice: keyof typeof lengths): Period {
  const end = today();
  return periodOf(choice, end.subtract(lengths[choice], "day"), end);
}

/** Returns the period with its current dates. The last 7 or 30 days move on each day, a custom period stays the same. */
export const currentPeriod = (period: Period): Period => (period.choice === "custom" ? period : periodUntilToday(period.choice));

function periodOf(choice: PeriodChoice, start: Dayjs, end: Dayjs): Period {
  const ticks = tickDays(end.diff(start, "day")).map((days) => start.add(days, "day").valueOf());
  return { choice, start: start.valueOf(), end: end.valueOf(), ticks };
}

/** Returns the offsets of the days to label: the first, the last, and up to two between them at about equal intervals. */
export function tickDays(length: number): number[] {
  const ticks = [0];
  for (let steps = Math.min(length, MAX_TICKS - 1); steps > 0; steps--) {
    const last = ticks.at(-1)!;
    ticks.push(last + Math.floor((length - last) / steps));
  }
  return ticks;
}

/** Returns an error message if the period is invalid. */
export function validatePeriod(start: Date, end: Date): string | undefined {
  if (start > end) return "结束时间不能早于开始时间";
  return dayjs(end).isAfter(today()) ? "结束时间不能晚于当前时间" : undefined;
}

/** Formats a period, such as "2026.03.01-2026.03.08". */
export const periodText = ({ start, end }: Period): string => [start, end].map((day) => dayjs(day).format("YYYY.MM.DD")).join("-");
