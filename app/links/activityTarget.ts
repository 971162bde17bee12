import { asId } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";

interface ActivityRef {
  /** External data that may have any type. */
  no?: unknown;
  name?: string;
}

/** Returns the screen for an activity, or undefined without its number. */
export function activityTarget(activity: ActivityRef, context: MaybeSignedIn): ScreenToOpen | undefined {
  const no = asId(activity.no);
  return no === undefined ? undefined : screenToOpen(screenName.DISCOVERY_ACTIVITY_DETAIL, { activity: { ...activity, no }, context });
}
