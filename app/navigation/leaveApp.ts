import { backKey } from "./backKey";
import { isAnythingMoving } from "./navigationState";
import { navigationStore } from "./NavigationStore";

/** Leaves the app, as the back key does on a tab root; but not while a screen is still closing, for that was a double press. */
export function leaveApp(): void {
  if (!isAnythingMoving(navigationStore.getState())) backKey.letGo();
}
