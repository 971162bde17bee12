import { screenName } from "@/common";
import { delay } from "@/common/delay";
import { readFile } from "@/native/files/readFile";
import type { FeedItem } from "@/net/records/FeedItem";
import type { ForwardInfo } from "../forwards";
import { copyComment } from "./copyComment";
import type { SharingHost } from "./SharingHost";

/** The minimum time before the poster opens, so that the adviser can read that the text has been copied. */
const MESSAGE_MS = 1200;

/** Opens the screen that shares a picture as a poster. `shared` stays pending if the adviser doesn't share it. */
export async function sharePoster(item: FeedItem, picture: string, host: SharingHost): Promise<{ shared?: Promise<ForwardInfo> }> {
  const { promise: messagePause } = delay(() => {}, MESSAGE_MS);
  if (await copyComment(item)) host.showToast("文字已复制，分享时长按粘贴即可");

  let isMissing = false;
  // Loads the picture first, because the poster's `<img>` would wait forever on a stalled connection.
  await host.runWithLoading(() => readFile(picture).catch(() => (isMissing = true)));
  if (isMissing) {
    host.showToast("图片获取失败，请稍后再试");
    return {};
  }

  host.track({ ...item, title: "分享图片", uri: picture, media: "IMAGE" });
  await messagePause;
  if (host.hasLeft()) return {};
  const { context } = host;
  const data = { posterType: "FEED_SINGLE_IMAGE", item: { avatar: picture }, itemId: item.id } as const;
  const shared = new Promise<ForwardInfo>((shareSuccess) => {
    host.showModal(screenName.LEADS_HEADLINE_SHARE_POSTER, { context, data, shareSuccess });
  });
  return { shared };
}
