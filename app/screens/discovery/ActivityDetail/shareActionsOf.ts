import { asList, asNumber } from "@/common";
import type { Activity } from "@/net/records/Activity";
import { POSTER_ACTIONS } from "@/uiKit";

/** The bit of each action in the sum of the activity's `shareChannel`. */
const channelBits: Readonly<Record<string, number>> = { 微信好友: 1, 朋友圈: 2 };

/** Returns the entries of the share sheet. A poster is always possible, the others depend on the activity's `shareChannel`. */
export function shareActionsOf({ shareChannel }: Activity) {
  const sum = (asList(shareChannel, asNumber) ?? []).reduce((total, channel) => total + channel, 0);
  return POSTER_ACTIONS.filter(({ name }) => !channelBits[name] || (sum & channelBits[name]) !== 0);
}
