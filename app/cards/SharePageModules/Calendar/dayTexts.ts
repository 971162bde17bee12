import { DateX, enumType } from "@/common";
import { chinaDay } from "@/common/serverTime";

const { MONTH, WEEK } = enumType;

/** A day, "YYYY-MM-DD", in the three lines of a tear-off calendar: 十二月·Dec, 06, 星期五·Fri. */
export function dayTexts(date = chinaDay()): { month: string; day: string; weekday: string } {
  const [weekday = "", month = "", day = ""] = new DateX(date).$date.toDateString().split(" ");
  return { month: `${MONTH[month]}·${month}`, day, weekday: `${WEEK[weekday]}·${weekday}` };
}
