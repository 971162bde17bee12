import type { CalendarReminder } from "@/net/records/CalendarReminder";

/** A row of the agenda: a reminder, or what stands in its place. */
export interface AgendaEntry extends Partial<CalendarReminder> {
  /** "YYYY-MM-DD" */
  day: string;
  /** "YYYY-MM-DD HH:mm" */
  date: string;
  /** A `pushType`; -1 for a day without reminders. */
  type: number;
  /** A blank strip. */
  empty?: boolean;
}
