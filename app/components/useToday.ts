import { useSyncExternalStore } from "react";
import { dayText, localAndChinaDay } from "@/common/displayText";
import { onMinute } from "@/common/onMinute";

/**
 * Renders the component again when the day changes, and returns the phone's date, "YYYY-MM-DD". Needed wherever times show
 * without the date if it is today, or without the year if it is the current one.
 */
export function useToday(): string {
  useSyncExternalStore(onMinute, localAndChinaDay);
  return dayText();
}
