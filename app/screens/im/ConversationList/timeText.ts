import { convertDate } from "@/common/displayText";

const dayOf = (time?: number) => convertDate(time, "yyyy.mm.dd") ?? "";

/** The time of a message of today, the day of any other. */
export const timeText = (time?: number) => (dayOf(time) === dayOf(Date.now()) && convertDate(time, "hhmm")) || dayOf(time);
