import { enumType } from "@/common/enumType";
import { oss } from "@/common/oss";
import { toHttps } from "@/common/toHttps";
import { withoutToken } from "@/common/withoutToken";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import type { ShareContent } from "./SharePanel";

const { QQ, WX, WX_CIRCLE } = enumType.sharePlatform;

const platforms = { 微信好友: WX, 朋友圈: WX_CIRCLE, QQ };

type LinkCard = Pick<ShareContent, "text" | "img" | "url" | "title" | "onPress">;

interface DirectShare extends LinkCard {
  shareType: keyof typeof platforms;
}

/** Shares a link card without opening the panel. */
export function shareLink({ shareType, ...card }: DirectShare): void {
  const thumbnail = thumbnailOf(card.img);
  sendLinkCard(card, platforms[shareType], thumbnail && toHttps(encoded(thumbnail)));
}

/** Passes a link card to the phone, which shares it. */
export function sendLinkCard(
  { text = "", img, url = "", title = "", onPress }: LinkCard,
  platform: number,
  thumbnail = thumbnailOf(img),
): void {
  ShareUtil.share(text, thumbnail ?? null, withoutToken(url), title, platform, (code, message) =>
    onPress?.({ success: code === 200, message }),
  );
}

const thumbnailOf = (img: string | undefined) => (img ? oss.resize({ uri: img, w: 120, h: 120 }) : undefined);

const encoded = (address: string) => (URL.canParse(address) ? new URL(address).href : address);
