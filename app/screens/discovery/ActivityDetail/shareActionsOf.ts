import { safeParse } from "@/common";
import type { Activity } from "@/net/records/Activity";
import { POSTER_ACTIONS } from "@/uiKit";

/** Bits of the channels' sum. */
const channels: Readonly<Record<string, number>> = { 微信好友: 1, 朋友圈: 2 };

/** The entries of the share sheet: a poster can always be made, where else an activity may go its channels say. */
export function shareActionsOf({ shareChannel }: Activity) {
  const sum = (safeParse.list(shareChannel, safeParse.number) ?? []).reduce((total, channel) => total + channel, 0);
  return POSTER_ACTIONS.filter(({ name }) => !channels[name] || (sum & channels[name]) !== 0);
}
