import { pressBackOnTopLayer } from "@/native/dialogs/topLayers";
import { leaveApp } from "./leaveApp";
import { screenInReach } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import { pressBackOnOverlay } from "./overlays";

/**
 * What the back key does: a dialog above the app takes it, else what lies over the screen in front, else
 * that screen answers it. A page that does not listen closes, like a light box and the drawer.
 */
export function pressBack(): void {
  if (pressBackOnTopLayer() || pressBackOnOverlay()) return;
  const front = screenInReach(navigationStore.getState());
  if (front?.kind === "page" && navigationStore.tell(front.screen.id, "backPress")) return;
  if (!front || !navigationStore.close(front.screen)) leaveApp();
}
