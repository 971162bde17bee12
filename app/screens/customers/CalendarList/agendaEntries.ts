import type { AgendaEntry } from "@/cards/AgendaItem/AgendaItem";
import { asArray } from "@/common/asArray";
import { convertDate, dayText } from "@/common/displayText";
import type { CalendarReminder } from "@/net/records/CalendarReminder";

/** The agenda from `firstDay` on. */
export interface AgendaDays {
  firstDay: string;
  items: readonly AgendaEntry[];
  /** The days with a dot in the calendar, including days before `firstDay`. */
  markDays: ReadonlySet<string>;
}

/** Returns the rows of the agenda from `firstDay` on. That day always has a row, even if it has no reminders. */
export function agendaEntries(reminders: readonly CalendarReminder[], firstDay: string): AgendaEntry[] {
  const entries = withDate(reminders)
    .toSorted((a, b) => a.reminderDate - b.reminderDate)
    .map(entryOf);
  return rowsFrom(firstDay, entries);
}

function rowsFrom(firstDay: string, entries: readonly AgendaEntry[]): AgendaEntry[] {
  const rows = entries.filter(({ day }) => day >= firstDay);
  return rows[0]?.day === firstDay ? rows : [emptyDay(firstDay), ...rows];
}

/** Removes the rows before a day. */
export const startingOn = ({ items, markDays }: AgendaDays, firstDay: string): AgendaDays => ({
  firstDay,
  items: rowsFrom(firstDay, items),
  markDays,
});

/** Removes deleted reminders, and the dots of days that have no others. */
export function withoutReminders({ firstDay, items, markDays }: AgendaDays, ids: readonly number[]): AgendaDays {
  const remaining = items.filter(({ id }) => id !== undefined && !ids.includes(id));
  const earlier = [...markDays].filter((day) => day < firstDay);
  return { firstDay, items: rowsFrom(firstDay, remaining), markDays: new Set([...earlier, ...remaining.map(({ day }) => day)]) };
}

/** Leaves out reminders without a valid time. */
const withDate = (reminders: readonly CalendarReminder[]) =>
  asArray(reminders).filter(({ reminderDate }) => convertDate(reminderDate, "hhmm"));

const entryOf = (reminder: CalendarReminder): AgendaEntry => ({
  day: dayText(reminder.reminderDate),
  date: convertDate(reminder.reminderDate, "yyyymmddhhmm")!,
  type: reminder.reminderType,
  ...reminder,
});

const emptyDay = (day: string): AgendaEntry => ({ day, date: day, type: -1, memo: "当日无待办事项", canDelete: false });

/** Returns the days that have a dot: the known days before `firstDay`, and the days of the reminders. */
export function markedDays(known: ReadonlySet<string>, reminders: readonly CalendarReminder[], firstDay: string): ReadonlySet<string> {
  return new Set([...[...known].filter((day) => day < firstDay), ...withDate(reminders).map(({ reminderDate }) => dayText(reminderDate))]);
}

/** Returns the day that a link selects, or today if there is none. Links contain milliseconds or a date in the server's format. */
export function dayFromLink(selected: unknown): string {
  const isTime = typeof selected === "number" || /^\d{12,}$/.test(String(selected));
  return convertDate(isTime ? Number(selected) : String(selected), "yyyymmdd") ?? dayText();
}
