import { navigation } from "@/navigation/navigation";
import type { FeedItem } from "@/net/records/FeedItem";
import type { ForwardInfo } from "../forwards";
import { picturesOf } from "../picturesOf";
import { copyComment } from "./copyComment";
import { decisionFor } from "./decideShare";
import { shareFeedItem } from "./shareFeedItem";
import { sharePictures } from "./sharePictures";
import { sharePoster } from "./sharePoster";
import type { SharingHost } from "./SharingHost";

/**
 * Returns a function that shares an entry in the form that suits its kind. That function returns the adviser who has shared the
 * entry, or undefined if nobody has. It ignores further calls until the share has been sent or cancelled, or the poster has
 * opened.
 */
export function createFeedShare(host: Omit<SharingHost, "hasLeft">): (item: FeedItem) => Promise<ForwardInfo | undefined> {
  let isBusy = false;
  return async (item) => {
    if (isBusy) return undefined;
    isBusy = true;
    const screenId = navigation.frontScreen()?.id;
    const hasLeft = () => navigation.frontScreen()?.id !== screenId;
    // `shared` is inside an object, because awaiting a poster's promise here would keep `isBusy` true until the poster is shared.
    const { shared } = await share(item, { ...host, hasLeft }).finally(() => (isBusy = false));
    return shared;
  };
}

async function share(item: FeedItem, host: SharingHost): Promise<{ shared?: ForwardInfo | Promise<ForwardInfo> }> {
  const pictures = picturesOf(item);
  const [picture] = pictures;
  if (item.media === "PICTURE" && picture && pictures.length === 1) return sharePoster(item, picture, host);

  const choice = await host.showShareSheet();
  if (!choice.success) return {};
  const { shareType } = choice;
  const decide = decisionFor(item);
  if (!decide && picture) return { shared: await sharePictures(item, pictures, shareType, host) };
  if (await copyComment(item)) host.showToast(`文字已复制，分享${shareType === "朋友圈" ? shareType : "好友"}时请粘贴`);
  return { shared: decide && (await shareFeedItem(item, decide, shareType, host)) };
}
