import type { CalendarReminderForm } from "@/net/records/CalendarReminder";

/** A reminder as its form holds it: what is sent, and the names that show in place of its codes. */
export interface ReminderDraft {
  form: CalendarReminderForm;
  customerName: string;
  reminderTypeName: string;
}
