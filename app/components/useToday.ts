import { useSyncExternalStore } from "react";
import { dayText } from "@/common/displayText";
import { chinaDay } from "@/common/serverTime";
import { createSignal, type Unsubscribe } from "@/native/createSignal";

const MINUTE = 60_000;

const dayCheck = createSignal();
let timer: ReturnType<typeof setInterval> | undefined;

const check = () => dayCheck.emit();

/** All components share one timer. It stops while the phone sleeps, so the day is also checked when the app comes back. */
function subscribe(listener: () => void): Unsubscribe {
  if (dayCheck.size === 0) {
    timer = setInterval(check, MINUTE);
    document.addEventListener("visibilitychange", check);
  }
  const unsubscribe = dayCheck.subscribe(listener);
  return () => {
    unsubscribe();
    if (dayCheck.size > 0) return;
    clearInterval(timer);
    document.removeEventListener("visibilitychange", check);
  };
}

/** Contains China's date, too, because times from the server are shown in China's time. */
const bothDates = () => `${dayText()} ${chinaDay()}`;

/**
 * Renders the component again when the day changes, and returns the phone's date, "YYYY-MM-DD". Needed wherever today's
 * times show without their date, or as "3小时前".
 */
export function useToday(): string {
  useSyncExternalStore(subscribe, bothDates);
  return dayText();
}
