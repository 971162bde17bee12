/*
 * Brings an entry's pictures into the phone's album and then offers to open WeChat. The comment is
 * copied first, then the pictures are loaded while the share starts, and saving begins only after
 * `runWithLoading` has ended.
 */
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { alert } from "@/native/dialogs/alert";
import type { FeedItem } from "@/net/records/FeedItem";
import { StartedShare } from "@/screen/services/StartedShare";
import type { ForwardInfo } from "../forwards";
import { copyComment } from "./copyComment";
import { openWx } from "./openWx";
import { phonePictures } from "./phonePictures";
import { recordShare } from "./recordShare";
import type { SharingHost } from "./SharingHost";

/**
 * Saves several pictures in the album, from where the adviser posts them. WeChat accepts only one picture at a time from
 * other apps.
 */
export async function sharePictures(
  item: FeedItem,
  pictures: string[],
  shareType: WechatTarget,
  host: SharingHost,
): Promise<ForwardInfo | undefined> {
  // Tracked before anything is loaded, so attempts that fail or are cancelled count too.
  host.track({ ...item, title: "多图分享", uri: pictures[0], media: "IMAGE" });
  const hasText = await copyComment(item);
  let prepared: { files: Blob[]; share: StartedShare } | undefined;
  await host.runWithLoading(async () => {
    const [{ data: files, msg = "" }, share] = await Promise.all([phonePictures.fetch(pictures), StartedShare.start(host)]);
    if (files) prepared = { files, share };
    else host.showToast(msg);
  });
  // The checks run in this order so that the album is touched only if loading succeeded and the
  // screen is still in front. A cancelled save ends here without a record.
  if (!prepared || host.hasLeft() || !(await phonePictures.save(prepared.files, host))) return undefined;
  // Doesn't wait for the adviser's answer, so the share is recorded even if 取消 is chosen.
  offerWechat(hasText, host);
  const { share } = prepared;
  return recordShare(item, { share, shareType, title: "", association: { realm: "PICTURE" } }, host.context.user);
}

function offerWechat(hasText: boolean, host: SharingHost): void {
  alert(
    "分享提示",
    hasText ? "• 文字已复制到粘贴板\n• 图片已保存到手机相册" : "图片已保存到手机相册",
    [
      { text: "取消", style: "cancel" },
      { text: "去微信分享", onPress: () => openWx(host) },
    ],
    { cancelable: false },
  );
}
