/** Reads a date by the pattern it was written with. What the pattern leaves out is as it is now, and so is all of it without a text. */
export function readDate(text = "", pattern = "YYYY-MM-DD"): Date {
  const now = new Date();
  const part = (letters: string, present: number) => {
    const start = pattern.indexOf(letters);
    return start < 0 ? present : Number.parseInt(text.slice(start, start + letters.length), 10);
  };
  const [year, month] = [part("YYYY", now.getFullYear()), part("MM", now.getMonth() + 1)];
  // "02-29" without its year would be in March, mostly.
  const day = Math.min(part("DD", now.getDate()), new Date(year, month, 0).getDate());
  const date = new Date(year, month - 1, day, part("HH", now.getHours()), part("mm", now.getMinutes()));
  return Number.isNaN(date.getTime()) ? now : date;
}
