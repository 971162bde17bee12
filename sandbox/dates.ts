import dayjs from "dayjs";

export const dayOf = (time: number) => dayjs(time).format("YYYY-MM-DD");

export const monthOf = (time: number) => dayjs(time).format("YYYY-MM");

export const dateTimeText = (time: number) => dayjs(time).format("YYYY-MM-DD HH:mm:ss");

/** Formats the month without a leading zero and the day with one: "3-08". */
export const monthDayText = (time: number) => dayjs(time).format("M-DD");

/** Formats a time as the marketing service does. */
export const marketingTimeText = (time: number) => dayjs(time).format("YYYY-MM-DDTHH:mm:ss");

/** Returns the months from this time until now, the newest first. */
export function monthsSince(time: number): string[] {
  const count = dayjs().startOf("month").diff(dayjs(time).startOf("month"), "month") + 1;
  return Array.from({ length: count }, (_, index) => monthOf(dayjs().startOf("month").subtract(index, "month").valueOf()));
}

/** Returns all days from `first` to `last`, both included, as "YYYY-MM-DD". The list is empty if `last` is earlier. */
export function daysBetween(first: string, last: string): string[] {
  const start = dayjs(first);
  const count = dayjs(last).diff(start, "day") + 1;
  return Array.from({ length: Math.max(0, count) }, (_, index) => dayOf(start.add(index, "day").valueOf()));
}
