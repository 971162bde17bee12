import dayjs from "dayjs";
import { convertDate, dayText, isToday } from "@/common/displayText";

/** When a message came. Nothing where the server doesn't say. */
export function messageTime(time: string | undefined): string | undefined {
  const day = convertDate(time, "yyyymmdd");
  const clock = convertDate(time, "hhmm");
  if (isToday(time)) return `今天 ${clock}`;
  if (day === dayText(dayjs().subtract(1, "day").toDate())) return `昨天 ${clock}`;
  return convertDate(time, day?.startsWith(dayText().slice(0, 4)) ? "cnmmddhhmm" : "cnyyyymmddhhmm");
}
