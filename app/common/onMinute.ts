import { createSignal, type Unsubscribe } from "@/native/createSignal";
import { localAndChinaDay } from "./displayText";

const MINUTE = 60_000;

const minute = createSignal();
let timer: ReturnType<typeof setInterval> | undefined;

function emitIfVisible(): void {
  if (!document.hidden) minute.emit();
}

/**
 * Calls the listener each minute while the app is visible, and when it becomes visible again. All listeners share one timer,
 * which may stop while the phone sleeps.
 */
export function onMinute(listener: () => void): Unsubscribe {
  if (minute.size === 0) {
    timer = setInterval(emitIfVisible, MINUTE);
    document.addEventListener("visibilitychange", emitIfVisible);
  }
  const unsubscribe = minute.subscribe(listener);
  return () => {
    unsubscribe();
    if (minute.size > 0) return;
    clearInterval(timer);
    document.removeEventListener("visibilitychange", emitIfVisible);
  };
}

/** Calls the listener once on each new day. */
export function onNewDay(listener: () => void): Unsubscribe {
  let day = localAndChinaDay();
  return onMinute(() => {
    if (day === localAndChinaDay()) return;
    day = localAndChinaDay();
    listener();
  });
}
