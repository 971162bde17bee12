import { convertDate, isThisYear, isToday } from "@/common/displayText";
import { chinaDay } from "@/common/serverTime";

const DAY = 24 * 3_600_000;

/** Formats the time of a message, such as "今天 09:05". Returns undefined if there is no valid time. */
export function messageTime(time: string | undefined): string | undefined {
  const day = convertDate(time, "yyyymmdd");
  const clock = convertDate(time, "hhmm");
  if (isToday(time)) return `今天 ${clock}`;
  if (day === chinaDay(Date.now() - DAY)) return `昨天 ${clock}`;
  return convertDate(time, isThisYear(time) ? "cnmmddhhmm" : "cnyyyymmddhhmm");
}
