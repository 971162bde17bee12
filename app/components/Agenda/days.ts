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

/** Returns the first day of the month that is `months` later, or earlier if `months` is negative. */
export const firstOfMonth = (day: string, months = 0) => dayText(dayjs(day).startOf("month").add(months, "month").toDate());

/** Returns the first day on the page of a month. If the month begins on a Sunday, the page begins with the week before. */
const startOfPage = (day: string) => startOfWeek(shiftDay(firstOfMonth(day), -1));

/** Returns the 42 days on the page of a month. */
export function daysOnPage(day: string): string[] {
  const first = startOfPage(day);
  return Array.from({ length: 6 * 7 }, (_, index) => shiftDay(first, index));
}

/** Returns the row of a day on the page of its month, from 0 to 5. */
export const weekRowOnPage = (day: string) => dayjs(day).diff(startOfPage(day), "week");
