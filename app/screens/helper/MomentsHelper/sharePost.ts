import { picturesOf } from "@/cards/feed/picturesOf";
import { copyComment } from "@/cards/feed/sharing/copyComment";
import { phonePictures } from "@/cards/feed/sharing/phonePictures";
import { enumType, ShareUtil } from "@/common";
import { shareLink } from "@/components/Share/shareLink";
import type { MomentsPost } from "@/net/records/MomentsPost";
import type { Screen } from "@/uiKit";

/** The screen on which the post was pressed. */
interface Host extends Pick<Screen, "showToast" | "callServer" | "later" | "isInFront"> {
  /** Called when the pictures are in the album and the text, if any, is on the clipboard. */
  showWechatDialog(hasText: boolean): void;
}

const articleText = "您的理财师为您准备了一份精品财经资讯，赶快点击查看吧";

/** The time between the message about the copied text and the opening of WeChat, in milliseconds. */
const MESSAGE_MS = 1500;

/**
 * Shares a post in WeChat's moments. The text is copied to the clipboard, so that the adviser can paste it there. Returns
 * false if nothing was shared.
 */
export async function sharePost(post: MomentsPost, host: Host): Promise<boolean> {
  const { uri, title, avatar } = post;
  const pictures = picturesOf({ avatar });
  const [picture] = pictures;
  const hasText = await copyComment(post);
  if (!uri && pictures.length > 1) return saveSeveral(pictures, hasText, host);

  if (hasText) {
    host.showToast("文字已复制，分享朋友圈时请粘贴");
    await new Promise<void>((resolve) => host.later(MESSAGE_MS, resolve));
    if (!host.isInFront) return false;
  }
  if (!uri) return picture !== undefined && sharePicture(picture, host);
  shareLink({
    text: articleText,
    img: picture,
    url: uri,
    title,
    shareType: "朋友圈",
    onPress: ({ success }) => showSuccess(success, host),
  });
  return true;
}

async function sharePicture(picture: string, host: Host): Promise<boolean> {
  const { data: [file] = [] } = await host.callServer(phonePictures.fetch, [picture]);
  if (!file || !host.isInFront) return false;
  ShareUtil.share(null, file, null, null, enumType.sharePlatform.WX_CIRCLE, (code) => showSuccess(code === 200, host));
  return true;
}

/** Saves the pictures to the album, because WeChat accepts only one at a time from other apps. */
async function saveSeveral(pictures: string[], hasText: boolean, host: Host): Promise<boolean> {
  const { data: files } = await host.callServer(phonePictures.fetch, pictures);
  if (!files || !(await phonePictures.save(files, host))) return false;
  host.showWechatDialog(hasText);
  return true;
}

function showSuccess(isShared: boolean, host: Host): void {
  if (isShared) host.showToast("分享成功");
}
