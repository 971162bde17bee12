import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

export interface CalendarReminder {
  id: number;
  /** A `pushType`; advisers write 1, 2 and 99, the rest comes from the platform. */
  reminderType: number;
  reminderTypeStr?: string;
  customerId?: number;
  customerName?: string;
  /** Epoch milliseconds. */
  reminderDate: number;
  memo?: string;
  canDelete?: boolean;
  /** What the reminder points at; its fields depend on the kind. */
  params?: Record<string, unknown>;
}

export interface CalendarReminderForm {
  /** On updates only. */
  id?: Id;
  reminderType: Id;
  customerId: Id;
  /** "YYYY-MM-DD HH:mm:ss" when picked in the form, else as the reminder had it. */
  reminderDate: DateValue;
  memo: string;
}
