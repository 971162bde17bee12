/*
 * Reads and changes the adviser's calendar reminders. Writes that alter reminders spread
 * `agendaCalls` into `saves(…)`, and the customer and communication calls reuse that list for
 * their own writes. Those modules read it while they load, so importing them here would create a
 * cycle in which the list could be read before it is set.
 */
import { changes, type NoParams, returnsList, saves, v1, v2, type WithToken } from "../call";
import type { CalendarReminder, CalendarReminderForm } from "../records/CalendarReminder";
import type { ByValue, Id } from "../records/Id";

/**
 * Without `num`, the call's default of 31 applies: a `value` of 1 March then covers the days up to
 * 31 March.
 */
interface ReminderQuery extends WithToken {
  /** The first day, "YYYY-MM-DD". */
  value?: string;
  /** The number of days. */
  num?: number;
}

/** The calls that return the agenda, or messages about its reminders. */
export const agendaCalls = ["getCalendarMyReminder", "getMessageList", "listLatestMessage", "getMessageDetailList"] as const;

/**
 * `updateCalendar` also names `getCalendarDetail`, because it changes a reminder whose details may
 * already have been read.
 */
export const calendar = {
  getCalendarMyReminder: returnsList(
    v2<ReminderQuery, CalendarReminder[]>("passport", "passport.advisor.calendar.myReminder", {
      defaults: { num: 31 },
    }),
  ),
  getMyReminder: returnsList(v1<{ value: string }, CalendarReminder[]>("/calendar/myReminder.json")),
  getMyReminderDates: returnsList(v1<NoParams, string[]>("/calendar/myReminderDates.json")),
  readNewCalendars: changes(v1<NoParams>("/advisor/myStudio/readNewCalendars.json"), "getMessageList", "listLatestMessage"),
  addCalendar: saves(v1<CalendarReminderForm>("/calendar/add.json"), ...agendaCalls),
  updateCalendar: saves(v1<CalendarReminderForm & { id: Id }>("/calendar/update.json"), "getCalendarDetail", ...agendaCalls),
  getCalendarDetail: v1<ByValue, CalendarReminder>("/calendar/detail.json"),
  deleteCalendarTips: saves(v1<{ value: Id[] }>("/calendar/delete.json"), ...agendaCalls),
  /** Takes the activity's `no`. */
  addMarketingActivity: saves(v1<{ value: string }>("/calendar/addMarketingActivity.json"), ...agendaCalls),
};
