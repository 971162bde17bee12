import { screenName } from "@/common";
import { delay } from "@/common/delay";
import { readFile } from "@/native/files/readFile";
import type { FeedItem } from "@/net/records/FeedItem";
import type { ForwardInfo } from "../forwards";
import { copyComment } from "./copyComment";
import type { SharingHost } from "./SharingHost";

/** Long enough to read that the text has been copied. */
const MESSAGE_MS = 1200;

/** Shares a single picture as a poster. This opens another screen, which records the share if there is one. */
export async function sharePoster(item: FeedItem, picture: string, host: SharingHost): Promise<{ shared?: Promise<ForwardInfo> }> {
  const { promise: isRead } = delay(() => {}, MESSAGE_MS);
  if (await copyComment(item)) host.showToast("文字已复制，分享时长按粘贴即可");

  let isMissing = false;
  // Unlike a picture element, this fails if the connection stalls. Until it ends, nothing else can be shared.
  await host.press(() => readFile(picture).catch(() => (isMissing = true)));
  if (isMissing) {
    host.showToast("图片获取失败，请稍后再试");
    return {};
  }

  host.track({ ...item, title: "分享图片", uri: picture, media: "IMAGE" });
  await isRead;
  if (host.hasLeft()) return {};
  const { context } = host;
  const data = { posterType: "FEED_SINGLE_IMAGE", item: { avatar: picture }, itemId: item.id } as const;
  const shared = new Promise<ForwardInfo>((shareSuccess) => {
    host.showModal(screenName.LEADS_HEADLINE_SHARE_POSTER, { context, data, shareSuccess });
  });
  return { shared };
}
