import dayjs from "dayjs";
import { dayText } from "@/common/displayText";

/** Returns the day that is `days` later, or earlier if `days` is negative. */
export const shiftDay = (day: string, days: number) => dayText(dayjs(day).add(days, "day").toDate());

const weekdays = ["周日", "周一", "周二", "周三", "周四", "周五", "周六"];

/** Returns a title such as "3月8日 周日", with the year unless it is the current one. */
export function dayTitle(day: string, today = dayText()): string {
  const date = dayjs(day);
  const isThisYear = day.slice(0, 4) === today.slice(0, 4);
  return `${date.format(isThisYear ? "M月D日" : "YYYY年M月D日")} ${weekdays[date.day()]}${day === today ? " 今天" : ""}`;
}

/** Weeks begin on Sunday. */
export const startOfWeek = (day: string) => shiftDay(day, -dayjs(day).day());

/**
 * Returns the row of a day on its month's page in the calendar, from 0 to 5. If the month begins on a Sunday, row 0 is
 * the last week of the previous month.
 */
export function weekRowOnPage(day: string): number {
  const date = dayjs(day);
  return Math.floor(((date.startOf("month").day() || 7) + date.date() - 1) / 7);
}
