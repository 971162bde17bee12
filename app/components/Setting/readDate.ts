/**
 * Reads a date that was formatted with `pattern`. Parts that the pattern leaves out come from the current time, as does the
 * whole date if there is no valid text.
 */
export function readDate(text = "", pattern = "YYYY-MM-DD"): Date {
  const now = new Date();
  const part = (letters: string, present: number) => {
    const start = pattern.indexOf(letters);
    return start < 0 ? present : Number.parseInt(text.slice(start, start + letters.length), 10);
  };
  const [year, month] = [part("YYYY", now.getFullYear()), part("MM", now.getMonth() + 1)];
  // Limits the day to the length of the month. Otherwise "02-29" without a year would usually become a day in March.
  const day = Math.min(part("DD", now.getDate()), new Date(year, month, 0).getDate());
  const date = new Date(year, month - 1, day, part("HH", now.getHours()), part("mm", now.getMinutes()));
  return Number.isNaN(date.getTime()) ? now : date;
}
