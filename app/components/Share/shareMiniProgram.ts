import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { oss } from "@/common/oss";
import { toHttps } from "@/common/toHttps";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { codeOfScene, miniProgramCode } from "./miniProgramPage";
import type { ShareResult } from "./SharePanel";

interface MiniProgramCard {
  title: string;
  text?: string;
  /** The address of the card's picture. */
  img?: string;
  /** The page with its query, such as "pages/bank/index?scene=x". */
  page: string;
  /**
   * The parameters in the query of `page`, unless it only has a `scene`. A mini-program code has no room for them, so they
   * are stored on the platform.
   */
  fields?: Record<string, unknown>;
  /** The mini-program code of the page as a data URL, if it exists already. */
  code?: string;
  onPress?: (result: ShareResult) => void;
}

/**
 * Shares a page of the mini-program with a friend in WeChat. Browsers can't send cards, so they share a picture with
 * the mini-program code.
 */
export function shareMiniProgram({ title, text = title, img, page, fields, code, onPress }: MiniProgramCard): void {
  ShareUtil.shareMin(
    text,
    img ? toHttps(img) : null,
    page,
    title,
    enumType.sharePlatform.WX,
    env.miniProgram.miniProgramOriginId,
    (outcome, message) => onPress?.({ success: outcome === 200, message }),
    async () => (code ? { data: code } : codeOf(page, fields)),
  );
}

function codeOf(path: string, fields: MiniProgramCard["fields"]) {
  const [page = "", query] = path.replace(/^\//, "").split("?");
  return fields ? miniProgramCode(page, fields) : codeOfScene(page, new URLSearchParams(query).get("scene") ?? "");
}

/** Resizes a stored picture for the card. The size is also enough for the picture that browsers share instead. */
export const inCardSize = (picture: string | undefined) => picture && oss.processed(picture, "resize,m_fill,h_768,w_960/format,jpg");
