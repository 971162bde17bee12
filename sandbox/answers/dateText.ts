import dayjs from "dayjs";

export const dateTimeText = (time: number) => dayjs(time).format("YYYY-MM-DD HH:mm:ss");

export const dateText = (time: number) => dayjs(time).format("YYYY-MM-DD");

/** The month without a leading zero, the day with one: "3-08". */
export const monthDayText = (time: number) => dayjs(time).format("M-DD");

/** As the marketing service writes it. */
export const marketingTimeText = (time: number) => dayjs(time).format("YYYY-MM-DDTHH:mm:ss");
