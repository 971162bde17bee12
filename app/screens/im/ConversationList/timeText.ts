import { convertDate } from "@/common/displayText";

const dayOf = (time?: number) => convertDate(time, "yyyy.mm.dd") ?? "";

/** Returns the time for a message of today, and the date for others. */
export const timeText = (time?: number) => (dayOf(time) === dayOf(Date.now()) && convertDate(time, "hhmm")) || dayOf(time);
