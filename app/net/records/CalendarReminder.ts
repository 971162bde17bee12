import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

export interface CalendarReminder {
  id: number;
  /** A value of `MessageType`. Advisers create reminders of the types 1, 2 and 99, the platform creates the others. */
  reminderType: number;
  reminderTypeStr?: string;
  customerId?: number;
  customerName?: string;
  /** Epoch milliseconds. */
  reminderDate: number;
  memo?: string;
  canDelete?: boolean;
  /** The data of the reminder's subject. The fields depend on the type. */
  params?: Record<string, unknown>;
}

export interface CalendarReminderForm {
  /** Only for updates. */
  id?: Id;
  reminderType: Id;
  customerId: Id;
  /** "YYYY-MM-DD HH:mm:ss" if picked in the form, otherwise the unchanged value of the reminder. */
  reminderDate: DateValue;
  memo: string;
}
