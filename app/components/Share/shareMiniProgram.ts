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
  /** The values of the query, if it has more than a scene. They are stored on the platform then, because a code has no room for them. */
  fields?: Record<string, unknown>;
  /** The picture of the page's code, if it exists already. */
  code?: string;
  onPress?: (result: ShareResult) => void;
}

/** Shares a page of the mini-program as a card in WeChat. Cards can only be sent to friends, not to the moments. */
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

/** Resizes a stored picture for the card. It stays large enough for the picture that browsers share instead of a card. */
export const inCardSize = (picture: string | undefined) => picture && oss.processed(picture, "resize,m_fill,h_768,w_960/format,jpg");
