import type { AgendaEntry } from "@/cards/AgendaItem/AgendaItem";
import { asArray } from "@/common/asArray";
import { convertDate, dayText } from "@/common/displayText";
import type { CalendarReminder } from "@/net/records/CalendarReminder";

/** The agenda from a day on. */
export interface AgendaDays {
  firstDay: string;
  items: readonly AgendaEntry[];
  /** The days with a dot, also those before the first one. */
  markDays: ReadonlySet<string>;
}

/** Returns the rows of the agenda from a day on. It always begins with that day, even if there is nothing to do. */
export function agendaEntries(reminders: readonly CalendarReminder[], firstDay: string): AgendaEntry[] {
  const entries = withDate(reminders)
    .toSorted((a, b) => a.reminderDate - b.reminderDate)
    .map(entryOf)
    .filter(({ day }) => day >= firstDay);
  return startingOn(firstDay, entries);
}

const startingOn = (firstDay: string, entries: AgendaEntry[]) => (entries[0]?.day === firstDay ? entries : [emptyDay(firstDay), ...entries]);

/** Removes deleted reminders, and the dots of days that have no others. */
export function withoutReminders({ firstDay, items, markDays }: AgendaDays, ids: readonly number[]): AgendaDays {
  const remaining = items.filter(({ id }) => id !== undefined && !ids.includes(id));
  const earlier = [...markDays].filter((day) => day < firstDay);
  return { firstDay, items: startingOn(firstDay, remaining), markDays: new Set([...earlier, ...remaining.map(({ day }) => day)]) };
}

/** What has no time has no place in an agenda. */
const withDate = (reminders: readonly CalendarReminder[]) =>
  asArray(reminders).filter(({ reminderDate }) => convertDate(reminderDate, "hhmm"));

const entryOf = (reminder: CalendarReminder): AgendaEntry => ({
  day: dayText(reminder.reminderDate),
  date: convertDate(reminder.reminderDate, "yyyymmddhhmm")!,
  type: reminder.reminderType,
  ...reminder,
});

const emptyDay = (day: string): AgendaEntry => ({ day, date: day, type: -1, memo: "当日无待办事项", canDelete: false });

/** The days that have a dot. What was known from the first day on gives way to the new answer. */
export function markedDays(known: ReadonlySet<string>, reminders: readonly CalendarReminder[], firstDay: string): ReadonlySet<string> {
  return new Set([...[...known].filter((day) => day < firstDay), ...withDate(reminders).map(({ reminderDate }) => dayText(reminderDate))]);
}

/** The day that a link asks for, as a time in milliseconds or as the server's text; today when it says none. */
export function dayFromLink(selected: unknown): string {
  const isTime = typeof selected === "number" || /^\d{12,}$/.test(String(selected));
  return convertDate(isTime ? Number(selected) : String(selected), "yyyymmdd") ?? dayText();
}
