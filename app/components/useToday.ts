import { useSyncExternalStore } from "react";
import { dayText } from "@/common/displayText";
import { chinaDay } from "@/common/serverTime";

const MINUTE = 60_000;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

const check = () => listeners.forEach((listener) => listener());

/** All components share one timer. It stops while the phone sleeps, so the day is also checked when the app comes back. */
function subscribe(listener: () => void): () => void {
  if (listeners.size === 0) {
    timer = setInterval(check, MINUTE);
    document.addEventListener("visibilitychange", check);
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    document.removeEventListener("visibilitychange", check);
  };
}

/** The server's times are shown by China's date, all others by the phone's. */
const bothDates = () => `${dayText()} ${chinaDay()}`;

/**
 * Redraws the component when the day changes, and returns the phone's date, "YYYY-MM-DD". Needed wherever today's times show
 * without their date, or as "3小时前".
 */
export function useToday(): string {
  useSyncExternalStore(subscribe, bothDates);
  return dayText();
}
