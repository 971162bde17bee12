import dayjs from "dayjs";
import { convertDate } from "@/common/displayText";

const dayBefore = (days: number) => dayjs().subtract(days, "day").format("YYYY-MM-DD");

/** When a message came. Nothing where the server doesn't say. */
export function messageTime(time: string | undefined): string | undefined {
  const day = convertDate(time, "yyyymmdd");
  const clock = convertDate(time, "hhmm");
  if (day === dayBefore(0)) return `今天 ${clock}`;
  if (day === dayBefore(1)) return `昨天 ${clock}`;
  return convertDate(time, day?.startsWith(dayjs().format("YYYY")) ? "cnmmddhhmm" : "cnyyyymmddhhmm");
}
