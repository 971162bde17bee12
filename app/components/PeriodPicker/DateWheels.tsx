/*
 * Shows a day as three wheels and reports each choice as a day that exists. The parent holds the
 * value, and the day wheel is rebuilt from its year and month at each render.
 */
import { PickerView } from "antd-mobile";
import { daysOfMonth, toExistingDay, type CalendarDay, type YearRange } from "./calendarDay";
import styles from "./PeriodPicker.module.css";

interface DateWheelsProps {
  value: CalendarDay;
  onChange: (day: CalendarDay) => void;
  years: YearRange;
  /** The texts after the numbers of the years, months and days. */
  unit: readonly [year: string, month: string, day: string];
}

const wheel = (from: number, to: number, unit: string) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => ({ label: `${from + index}${unit}`, value: from + index }));

export function DateWheels({ value, onChange, years, unit }: DateWheelsProps) {
  const [year, month] = value;
  const columns = [wheel(years.startYear, years.endYear, unit[0]), wheel(1, 12, unit[1]), wheel(1, daysOfMonth(year, month), unit[2])];
  // An empty column gives null, which becomes 0 and is ignored. Turning from 31 January 2024 to
  // February reports 29 February, because the day is cut to the month's length.
  const change = (chosen: (string | number | null)[]) => {
    const [newYear, newMonth, newDay] = chosen.map(Number);
    if (newYear && newMonth && newDay) onChange(toExistingDay([newYear, newMonth, newDay], years));
  };
  return <PickerView className={styles.wheels} columns={columns} value={value} onChange={change} mouseWheel />;
}
