import { DatePickerView } from "antd-mobile";

const units: Partial<Record<string, string>> = { year: "年", month: "月", day: "日", hour: "时", minute: "分" };

/** Months are counted from 0, so this is 1 February 1900. */
const EARLIEST_DATE = new Date(1900, 1, 1);
const LATEST_DATE = new Date(2100, 11, 31);

export interface DateWheelsProps {
  mode?: "date" | "datetime";
  date: Date;
  onPick: (date: Date) => void;
}

export default function LazyDateWheels({ mode, date, onPick }: DateWheelsProps) {
  return (
    <DatePickerView
      precision={precisionOf(mode)}
      min={EARLIEST_DATE}
      max={LATEST_DATE}
      value={date}
      renderLabel={dateLabel}
      onChange={(picked) => onPick(keepMonthEnd(date, picked))}
    />
  );
}

/**
 * If a new month is too short for the day that was chosen before, the wheel of the days jumps to 1. Returns the last day of the
 * month instead.
 */
function keepMonthEnd(before: Date, picked: Date): Date {
  const lastDay = new Date(picked.getFullYear(), picked.getMonth() + 1, 0).getDate();
  if (picked.getDate() !== 1 || before.getDate() <= lastDay) return picked;
  const kept = new Date(picked);
  kept.setDate(lastDay);
  return kept;
}

/** Returns an entry of a wheel, such as "2024年" or "3月". */
const dateLabel = (type: string, value: number) => `${value}${units[type] ?? ""}`;

/** Returns the smallest unit that can be chosen. Unknown modes count as "date". */
const precisionOf = (mode?: string) => (mode === "datetime" ? "minute" : "day");
