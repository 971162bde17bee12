/** Reads a date by the pattern it was written with. What the pattern leaves out is as it is now, and so is all of it without a text. */
export function readDate(text = "", pattern = "YYYY-MM-DD"): Date {
  const now = new Date();
  const part = (letters: string, present: number) => {
    const start = pattern.indexOf(letters);
    return start < 0 ? present : Number.parseInt(text.slice(start, start + letters.length), 10);
  };
  const date = new Date(
    part("YYYY", now.getFullYear()),
    part("MM", now.getMonth() + 1) - 1,
    part("DD", now.getDate()),
    part("HH", now.getHours()),
    part("mm", now.getMinutes()),
  );
  return Number.isNaN(date.getTime()) ? now : date;
}
