import { backKey } from "./backKey";
import { isAnythingMoving } from "./navigationState";
import { navigationStore } from "./NavigationStore";

/**
 * Leaves the app, like the back key on a tab. Does nothing while a screen is opening or closing, because this press is then an
 * accidental second one.
 */
export function leaveApp(): void {
  if (!isAnythingMoving(navigationStore.getState())) backKey.leave();
}
