import { asRecord, asString } from "@/common/outsideValues";
import type { Unsubscribe } from "@/native/createSignal";
import { deviceEvents } from "@/native/deviceEvents";

type Listener = (link: string) => void;

const listeners: Listener[] = [];

/**
 * Calls `listener` with the link when the adviser taps a pop-up of the analytics service. If there are several
 * subscribers, only the newest one is called.
 */
export function onPopUpTap(listener: Listener): Unsubscribe {
  const stop = deviceEvents.on("growing_touch", (tapped) => {
    const link = asString(asRecord(tapped)?.openUrl);
    if (link && listeners.at(-1) === listener) listener(link);
  });
  listeners.push(listener);
  return () => {
    stop();
    const place = listeners.lastIndexOf(listener);
    if (place >= 0) listeners.splice(place, 1);
  };
}
