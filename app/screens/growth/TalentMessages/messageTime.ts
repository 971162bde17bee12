import { convertDate, isThisYear, isToday } from "@/common/displayText";
import { chinaDay } from "@/common/serverTime";

const DAY = 24 * 3_600_000;

/** When a message came. Nothing where the server doesn't say. */
export function messageTime(time: string | undefined): string | undefined {
  const day = convertDate(time, "yyyymmdd");
  const clock = convertDate(time, "hhmm");
  if (isToday(time)) return `今天 ${clock}`;
  if (day === chinaDay(Date.now() - DAY)) return `昨天 ${clock}`;
  return convertDate(time, isThisYear(time) ? "cnmmddhhmm" : "cnyyyymmddhhmm");
}
