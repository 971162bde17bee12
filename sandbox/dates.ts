import dayjs from "dayjs";

export const dayOf = (time: number) => dayjs(time).format("YYYY-MM-DD");

export const monthOf = (time: number) => dayjs(time).format("YYYY-MM");

export const dateTimeText = (time: number) => dayjs(time).format("YYYY-MM-DD HH:mm:ss");

/** The month without a leading zero, the day with one: "3-08". */
export const monthDayText = (time: number) => dayjs(time).format("M-DD");

/** As the marketing service writes it. */
export const marketingTimeText = (time: number) => dayjs(time).format("YYYY-MM-DDTHH:mm:ss");

/** Newest first, today's included. */
export function monthsSince(time: number): string[] {
  const count = dayjs().startOf("month").diff(dayjs(time).startOf("month"), "month") + 1;
  return Array.from({ length: count }, (_, index) => monthOf(dayjs().startOf("month").subtract(index, "month").valueOf()));
}

/** From one day to another, "YYYY-MM-DD" both, the two included. None when the end comes first. */
export function daysBetween(first: string, last: string): string[] {
  const start = dayjs(first);
  const count = dayjs(last).diff(start, "day") + 1;
  return Array.from({ length: Math.max(0, count) }, (_, index) => dayOf(start.add(index, "day").valueOf()));
}
