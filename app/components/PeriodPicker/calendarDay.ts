/** The month is from 1 to 12. */
export type CalendarDay = [year: number, month: number, day: number];

export interface YearRange {
  startYear: number;
  endYear: number;
}

export const daysOfMonth = (year: number, month: number) => new Date(year, month, 0).getDate();

/**
 * Returns a day that the wheels can show. A year outside the range becomes the last year, and a day that the month doesn't
 * have becomes its last day.
 */
export function toExistingDay([year, month, day]: CalendarDay, { startYear, endYear }: YearRange): CalendarDay {
  const shownYear = year >= startYear && year <= endYear ? year : endYear;
  return [shownYear, month, Math.min(day, daysOfMonth(shownYear, month))];
}

const digits = (text = "") => Number(text.replace(/\D/g, "")) || 1;

/** Reads texts like "2024年", "3月" and "5日". Returns today if there are none. */
export function readDay(texts?: readonly string[]): CalendarDay {
  if (texts) return [digits(texts[0]), digits(texts[1]), digits(texts[2])];
  const today = new Date();
  return [today.getFullYear(), today.getMonth() + 1, today.getDate()];
}

/** Returns midnight of the day in the phone's time zone. */
export const toDate = ([year, month, day]: CalendarDay) => new Date(year, month - 1, day);
