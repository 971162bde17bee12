/*
 * Decides which chat messages carry a time above them, and words that time in the Chinese date
 * format.
 */
import { DateX } from "@/common/DateX";
import { isToday } from "@/common/displayText";
import { parseServerTime } from "@/common/serverTime";
import type { DateValue } from "@/net/records/DateValue";

const MINUTE = 60_000;
const MINUTES_WITHOUT_LABEL = 5;

type Timed = { createTime?: DateValue };

const momentOf = ({ createTime }: Timed) => parseServerTime(createTime).getTime();

/** Returns whether the time shows above a message: for the first one, and after a pause. */
export function hasTimeLabel(message: Timed, before: Timed | undefined): boolean {
  if (!before) return true;
  // Cuts to whole minutes: a pause of 5:59 gives 5 and no label, 6:00 gives 6 and a label.
  const minutes = Math.trunc((momentOf(message) - momentOf(before)) / MINUTE);
  return minutes > MINUTES_WITHOUT_LABEL;
}

export function timeLabel(message: Timed): string {
  const moment = new DateX(message.createTime ?? "");
  if (Number.isNaN(moment.$timestamp)) return "";
  // A message from today shows only the clock time.
  return moment.format(isToday(message.createTime) ? "HH:mm" : "YYYY年MM月DD日 HH:mm");
}
