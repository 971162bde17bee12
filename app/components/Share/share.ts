import { enumType } from "@/common/enumType";
import { oss } from "@/common/oss";
import { ShareUtil } from "@/native/ShareUtil";
import type { ShareContent } from "@/screen/overlays";

const { QQ, WX, WX_CIRCLE } = enumType.sharePlatform;

const platforms = { 微信好友: WX, 朋友圈: WX_CIRCLE, QQ };

interface DirectShare extends Pick<ShareContent, "text" | "img" | "url" | "title" | "onPress"> {
  shareType: keyof typeof platforms;
}

/** Shares a link card at once, without the panel. */
export function share({ text = "", img, url = "", title = "", shareType, onPress }: DirectShare): void {
  const thumbnail = img ? oss.resize({ uri: img, w: 120, h: 120 }).replace(/^http:/, "https:") : null;
  ShareUtil.share(text, thumbnail, url, title, platforms[shareType], (code, message) => onPress?.({ success: code === 200, message }));
}
