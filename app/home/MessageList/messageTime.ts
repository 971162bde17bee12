import { convertDate, isToday } from "@/common/displayText";
import type { MessageItem } from "@/net/calls/messages";

type Dated = Pick<MessageItem, "remindDate" | "remindDateStr">;

const clockOf = ({ remindDate }: Dated) => convertDate(remindDate, "hhmm") ?? "";

/** The time of a message of today, the day of any other. */
export const shortTime = (message: Dated) => (isToday(message.remindDate) ? clockOf(message) : message.remindDateStr);

/** The same with the time for every day. */
export function fullTime(message: Dated): string {
  const day = shortTime(message) || "";
  const clock = clockOf(message);
  return day === clock ? clock : `${day} ${clock}`.trim();
}
