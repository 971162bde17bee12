import { enumType } from "@/common";

const { MONTH, WEEK } = enumType;

/** A day in the three lines of a tear-off calendar: 十二月·Dec, 06, 星期五·Fri. */
export function dayTexts(time = new Date()): { month: string; day: string; weekday: string } {
  const [weekday = "", month = "", day = ""] = time.toDateString().split(" ");
  return { month: `${MONTH[month]}·${month}`, day, weekday: `${WEEK[weekday]}·${weekday}` };
}
