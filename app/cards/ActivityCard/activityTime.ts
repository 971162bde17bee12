/*
 * Builds the text of an activity's period, such as "2026.12.19 14:00 至 2026.12.19 17:00", with "-"
 * for an unknown end.
 */
import { convertDate } from "@/common/displayText";
import type { Activity } from "@/net/records/Activity";

const momentOf = (time: Activity["startTime"]) => convertDate(time, "yyyy.mm.dd hhmm") ?? "-";

export const activityTime = ({ startTime, endTime }: Pick<Activity, "startTime" | "endTime">) =>
  `${momentOf(startTime)} 至 ${momentOf(endTime)}`;
