/*
 * Takes a share from the chosen WeChat target to its record, all within the host's
 * `runWithLoading`. `decide` gets `start` as a function, so it can refuse an entry without
 * starting a share.
 */
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { FeedItem } from "@/net/records/FeedItem";
import { sendToWechat } from "@/screen/services/sendToWechat";
import { StartedShare } from "@/screen/services/StartedShare";
import type { ForwardInfo } from "../forwards";
import type { DecideShare } from "./decideShare";
import { recordShare } from "./recordShare";
import type { SharingHost } from "./SharingHost";

/** Loads the card for an entry, and sends it to WeChat. */
export async function shareFeedItem(
  item: FeedItem,
  decide: DecideShare,
  shareType: WechatTarget,
  host: SharingHost,
): Promise<ForwardInfo | undefined> {
  const { user } = host.context;
  let result: ForwardInfo | undefined;
  await host.runWithLoading(async () => {
    const card = await decide({ item, shareType, user, start: () => StartedShare.start(host) });
    // Loading may outlast the adviser's stay on the screen. In that case nothing is sent, tracked
    // or recorded, and a refusal isn't shown either.
    if (host.hasLeft()) return;
    if ("refusal" in card) return host.showToast(card.refusal);
    sendToWechat(card, shareType, host);
    const { title, url } = card;
    host.track({ ...item, title, uri: url });
    result = recordShare(item, { ...card, shareType }, user);
  });
  return result;
}
