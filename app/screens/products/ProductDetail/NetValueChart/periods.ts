import type { Dayjs } from "dayjs";

export interface Period {
  name: string;
  /** "YYYY-MM-DD", like `endDate`. */
  beginDate: string;
  endDate: string;
  /** The labels below the curve: on the left, in the middle and on the right. */
  dateLabels: string[];
}

const lengths = [
  ["月", 1],
  ["季", 3],
  ["半年", 6],
  ["年", 12],
] as const;

/** Returns the periods to choose from, which all end today. */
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
