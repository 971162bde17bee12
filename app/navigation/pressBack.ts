import { pressBackOnTopLayer } from "@/native/dialogs/topLayers";
import { leaveApp } from "./leaveApp";
import { screenInReach } from "./navigationState";
import { pressBackOnOverlay } from "./overlays";
import { stage } from "./Stage";

/**
 * What the back key does: a dialog above the app takes it, else what lies over the screen in front, else
 * that screen answers it. A page that does not listen closes, like a light box and the drawer.
 */
export function pressBack(): void {
  if (pressBackOnTopLayer() || pressBackOnOverlay()) return;
  const front = screenInReach(stage.getState());
  if (front?.kind === "page" && stage.tell(front.screen.id, "backPress")) return;
  if (!front || !stage.close(front.screen)) leaveApp();
}
