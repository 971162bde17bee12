import { safeParse } from "@/common/safeParse";
import type { Unsubscribe } from "@/native/createSignal";
import { deviceEvents } from "@/native/deviceEvents";

type Follow = (link: string) => void;

const followers: Follow[] = [];

/**
 * Calls `follow` with the links of tapped pop-ups of the analytics service. If there are several subscribers, only the
 * newest one is called.
 */
export function followPopUps(follow: Follow): Unsubscribe {
  const stop = deviceEvents.on("growing_touch", (tapped) => {
    const link = safeParse.text(safeParse.record(tapped)?.openUrl);
    if (link && followers.at(-1) === follow) follow(link);
  });
  followers.push(follow);
  return () => {
    stop();
    const place = followers.lastIndexOf(follow);
    if (place >= 0) followers.splice(place, 1);
  };
}
