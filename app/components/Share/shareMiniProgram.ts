import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { ShareUtil } from "@/native/ShareUtil";
import type { ShareResult } from "./SharePanel";

interface MiniProgramCard {
  title: string;
  text?: string;
  /** The address of its picture. */
  img?: string;
  /** The page with its query: "pages/bank/index?scene=x". */
  page: string;
  onPress?: (result: ShareResult) => void;
}

/** Hands the card of one of the mini-program's pages to WeChat. Only friends can be sent one. */
export function shareMiniProgram({ title, text = title, img, page, onPress }: MiniProgramCard): void {
  ShareUtil.shareMin(text, img ?? null, page, title, enumType.sharePlatform.WX, env.miniProgram.miniProgramOriginId, (code, message) =>
    onPress?.({ success: code === 200, message }),
  );
}

/** A stored picture in the size that the card shows. */
export const inCardSize = (picture: string | undefined) => picture && `${picture}?x-oss-process=image/resize,m_fill,h_256,w_320/format,jpg`;
