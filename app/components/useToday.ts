import { useSyncExternalStore } from "react";
import { bothDates, dayText } from "@/common/displayText";
import { onMinute } from "@/common/onMinute";

/**
 * Renders the component again when the day changes, and returns the phone's date, "YYYY-MM-DD". Needed wherever today's
 * times show without their date.
 */
export function useToday(): string {
  useSyncExternalStore(onMinute, bothDates);
  return dayText();
}

const currentMinute = () => Math.floor(Date.now() / 60_000);

/** Renders the component again each minute. Needed wherever a time shows as "3分钟前". */
export function useMinute(): void {
  useSyncExternalStore(onMinute, currentMinute);
}
