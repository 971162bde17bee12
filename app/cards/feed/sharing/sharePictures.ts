import { alert } from "@/native/alert";
import { linking } from "@/native/linking";
import type { FeedItem } from "@/net/records/FeedItem";
import { StartedShare } from "@/screen/services/StartedShare";
import type { ShareResult } from "../FeedItemFrame";
import { copyComment } from "./copyComment";
import type { ShareType } from "./FeedShare";
import { phonePictures } from "./phonePictures";
import { recordShare } from "./recordShare";
import type { SharingHost } from "./SharingHost";

/** WeChat takes one picture at a time from other apps: several go into the album, and the adviser posts them from there. */
export async function sharePictures(
  item: FeedItem,
  pictures: string[],
  shareType: ShareType,
  host: SharingHost,
): Promise<ShareResult | undefined> {
  host.track({ ...item, title: "多图分享", uri: pictures[0], media: "IMAGE" });
  const hasText = await copyComment(item);
  let result: ShareResult | undefined;
  await host.press(async () => {
    const share = await StartedShare.begin(host);
    if (!(await phonePictures.areAllowed(host))) return;
    if (!(await areSaved(pictures))) return host.showToast("图片保存失败，请稍后再试");
    offerWechat(hasText, host);
    result = recordShare(item, { share, shareType, title: "", association: { realm: "PICTURE" } }, host.context.user);
  });
  return result;
}

/** One after the other, so that they lie in the album in their order. */
async function areSaved(pictures: string[]): Promise<boolean> {
  try {
    for (const picture of pictures) await phonePictures.saveToAlbum(picture);
    return true;
  } catch {
    return false;
  }
}

function offerWechat(hasText: boolean, { showToast }: SharingHost): void {
  const openWx = () => linking.open("weixin://") || showToast("请安装微信程序后再进行分享");
  alert(
    "分享提示",
    hasText ? "• 文字已复制到粘贴板\n• 图片已保存到手机相册" : "图片已保存到手机相册",
    [
      { text: "取消", style: "cancel" },
      { text: "去微信分享", onPress: openWx },
    ],
    { cancelable: false },
  );
}
