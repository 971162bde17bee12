import { pressBackOnTopLayer } from "@/native/dialogs/topLayers";
import { leaveApp } from "./leaveApp";
import { screenInReach } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import { pressBackOnOverlay } from "./overlays";

/**
 * Handles the back key. A dialog above the app receives it first, then an overlay of the front screen, then the screen
 * itself. Pages without listeners close, and so do light boxes and the drawer.
 */
export function pressBack(): void {
  if (pressBackOnTopLayer() || pressBackOnOverlay()) return;
  const front = screenInReach(navigationStore.getState());
  if (front?.kind === "page" && navigationStore.sendEvent(front.screen.id, "backPress")) return;
  if (!front || !navigationStore.close(front.screen)) leaveApp();
}
