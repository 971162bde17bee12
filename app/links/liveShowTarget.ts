import { asId } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";

/**
 * Returns the screen for a live show, or undefined without its id. The id is external data and may have any type.
 * `center` means that it comes from the marketing centre, where shows have other ids than in the enterprise.
 */
export function liveShowTarget(showId: unknown, center = false): ScreenToOpen | undefined {
  const id = asId(showId);
  return id === undefined ? undefined : screenToOpen(screenName.LIVE_SHOW_DETAIL, { id, ...(center && { center }) });
}
