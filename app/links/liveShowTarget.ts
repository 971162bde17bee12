import { safeParse } from "@/common/safeParse";
import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";

/** The screen that shows a live show; nothing without its id, which from outside may be anything. `center`: it is one of the marketing centre's. */
export function liveShowTarget(named: unknown, center = false): ScreenToOpen | undefined {
  const id = safeParse.id(named);
  return id === undefined ? undefined : screenToOpen(screenName.LIVE_SHOW_DETAIL, { id, ...(center && { center }) });
}
