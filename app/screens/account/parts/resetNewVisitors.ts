import { newToday, saveSeenNewVisitors } from "@/storage/seenNewVisitors";

/** The count of the day's new visitors begins anew with every adviser. */
export const resetNewVisitors = () => saveSeenNewVisitors(newToday(0));
