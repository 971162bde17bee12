import { useSyncExternalStore } from "react";
import { dayText } from "@/common/displayText";
import { chinaDay } from "@/common/serverTime";

const MINUTE = 60_000;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

const check = () => listeners.forEach((listener) => listener());

/** All components share one timer. It rests while the phone sleeps, so coming back to the app counts, too. */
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

/** The server's times change their look at midnight in China, all others at midnight on the phone. */
const present = () => `${dayText()} ${chinaDay()}`;

/**
 * Returns the day on the phone, "YYYY-MM-DD", and redraws the component when the day changes. For whatever shows today's
 * times without their date, or how long ago something was.
 */
export function useToday(): string {
  useSyncExternalStore(subscribe, present);
  return dayText();
}
