import { readTime } from "./DateX";

/** A time as services send it: epoch milliseconds, or a text without a zone, which means China's time. */
export type ServerTime = string | number | null | undefined;

/** Returns the exact moment, to compare or export it. To show a time use `convertDate`, which keeps the hour as it is written. */
export const parseServerTime = (time: ServerTime): Date =>
  typeof time === "number" ? new Date(time) : readTime(String(time ?? ""), "+08:00");

/**
 * Formats a time as "2026-03-08 15:00:00", which is the Swedish format. The zone is named instead of "+08:00", because China
 * had summer time until 1991, which matters for birthdays.
 */
const chinaClock = new Intl.DateTimeFormat("sv-SE", { timeZone: "Asia/Shanghai", dateStyle: "short", timeStyle: "medium" });

/** Formats a time for the server: "YYYY-MM-DD HH:mm:ss" in China's time, or "" for an invalid one. */
export const formatServerTime = (time: Date | number = Date.now()): string =>
  Number.isNaN(new Date(time).getTime()) ? "" : chinaClock.format(time);

/** Returns the date in China, "YYYY-MM-DD". */
export const chinaDay = (time?: Date | number): string => formatServerTime(time).slice(0, "YYYY-MM-DD".length);
