import { readTime } from "./DateX";

/** As services send it: epoch milliseconds, or a text without a zone, which is China's time wherever the phone is. */
export type ServerTime = string | number | null | undefined;

/** Returns the moment that a time of the server means, to be compared or exported. To show a time, `convertDate` keeps it as it is written. */
export const parseServerTime = (time: ServerTime): Date => (typeof time === "number" ? new Date(time) : readTime(time ?? "", "+08:00"));

/** Swedish dates are written "2026-03-08 15:00:00". Summer time, which China had until 1991, counts for birthdays. */
const chinaClock = new Intl.DateTimeFormat("sv-SE", { timeZone: "Asia/Shanghai", dateStyle: "short", timeStyle: "medium" });

/** Writes a moment as the server takes it: "YYYY-MM-DD HH:mm:ss" in China's time. Nothing for an invalid one. */
export const formatServerTime = (time: Date | number = Date.now()): string =>
  Number.isNaN(new Date(time).getTime()) ? "" : chinaClock.format(time);

/** Returns the day in China, "YYYY-MM-DD". */
export const chinaDay = (time?: Date | number): string => formatServerTime(time).slice(0, "YYYY-MM-DD".length);
