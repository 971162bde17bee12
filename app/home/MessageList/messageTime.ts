import { convertDate, isToday } from "@/common/displayText";
import type { MessageItem } from "@/net/calls/messages";

type Dated = Pick<MessageItem, "remindDate" | "remindDateStr">;

const clockOf = ({ remindDate }: Dated) => convertDate(remindDate, "hhmm") ?? "";

/** Returns the time of a message from today, or the day of an older one. */
export const shortTime = (message: Dated) => (isToday(message.remindDate) ? clockOf(message) : message.remindDateStr);

/** Returns the time of a message from today, or the day and the time of an older one. */
export function fullTime(message: Dated): string {
  const day = shortTime(message) || "";
  const clock = clockOf(message);
  return day === clock ? clock : `${day} ${clock}`.trim();
}
