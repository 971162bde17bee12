import { safeParse } from "@/common/safeParse";
import { deviceEvents } from "@/native/deviceEvents";

type Follow = (link: string) => void;

const followers: Follow[] = [];

/**
 * Follows the links behind the windows that the analytics service shows in the app. Whoever came last has them to
 * itself. Answers how to stop.
 */
export function followPopUps(follow: Follow): () => void {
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
