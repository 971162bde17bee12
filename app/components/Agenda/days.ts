import dayjs from "dayjs";
import { dayText } from "@/common/displayText";

/** So many days later, or earlier when negative. */
export const shiftDay = (day: string, days: number) => dayText(dayjs(day).add(days, "day").toDate());

const weekdays = ["周日", "周一", "周二", "周三", "周四", "周五", "周六"];

/** "3月8日 周日", with the year where it isn't this one. */
export function dayTitle(day: string, today = dayText()): string {
  const date = dayjs(day);
  const isThisYear = day.slice(0, 4) === today.slice(0, 4);
  return `${date.format(isThisYear ? "M月D日" : "YYYY年M月D日")} ${weekdays[date.day()]}${day === today ? " 今天" : ""}`;
}

/** The Sunday with which its week begins. */
export const weekOf = (day: string) => shiftDay(day, -dayjs(day).day());

/** In which of the six weeks a day stands that its month's page shows. A month that begins on a Sunday has a whole week of the last one before it. */
export function weekOnPage(day: string): number {
  const date = dayjs(day);
  return Math.floor(((date.startOf("month").day() || 7) + date.date() - 1) / 7);
}
