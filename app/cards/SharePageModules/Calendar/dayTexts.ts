import { DateX, enumType } from "@/common";
import { chinaDay } from "@/common/serverTime";

const { MONTH, WEEK } = enumType;

/** Returns the three lines of a tear-off calendar, such as 十二月·Dec, 06 and 星期五·Fri. `date` has the format "YYYY-MM-DD". */
export function dayTexts(date = chinaDay()): { month: string; day: string; weekday: string } {
  const [weekday = "", month = "", day = ""] = new DateX(date).$date.toDateString().split(" ");
  return { month: `${MONTH[month]}·${month}`, day, weekday: `${WEEK[weekday]}·${weekday}` };
}
