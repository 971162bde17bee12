import type { Dayjs } from "dayjs";

export interface Period {
  name: string;
  /** "YYYY-MM-DD", as the next. */
  beginDate: string;
  endDate: string;
  /** Under the curve: at its left edge, in the middle and at its right edge. */
  dateLabels: string[];
}

const lengths = [
  ["月", 1],
  ["季", 3],
  ["半年", 6],
  ["年", 12],
] as const;

/** The periods over which a curve can be seen, each up to today. */
export const periodsUntil = (today: Dayjs): Period[] =>
  lengths.map(([name, months]) => {
    const begin = today.subtract(months, "month");
    const middle = today.subtract(15 * months, "day");
    const pattern = begin.year() === today.year() ? "MM-DD" : "YYYY-MM-DD";
    return {
      name,
      beginDate: begin.format("YYYY-MM-DD"),
      endDate: today.format("YYYY-MM-DD"),
      dateLabels: [begin, middle, today].map((day) => day.format(pattern)),
    };
  });
