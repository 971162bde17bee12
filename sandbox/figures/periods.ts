/*
 * Turns timestamps into local calendar strings, zero-padded so that they sort as text.
 */
import dayjs from "dayjs";

export const dayOf = (time: number) => dayjs(time).format("YYYY-MM-DD");

export const monthOf = (time: number) => dayjs(time).format("YYYY-MM");

/** The last days, oldest first, today included. */
export function lastDays(count: number): string[] {
  // A count of 3 subtracts 2, 1 and 0 days.
  return Array.from({ length: count }, (_, index) =>
    dayOf(
      dayjs()
        .subtract(count - 1 - index, "day")
        .valueOf(),
    ),
  );
}
