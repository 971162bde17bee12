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
  /** The address of its picture. */
  img?: string;
  /** The page with its query: "pages/bank/index?scene=x". */
  page: string;
  /** What the query says, where that is more than a scene: a code has no room for it. */
  fields?: Record<string, unknown>;
  /** The picture of the page's code, where it has been made already. */
  code?: string;
  onPress?: (result: ShareResult) => void;
}

/** Hands the card of one of the mini-program's pages to WeChat. Only friends can be sent one. */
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

/** A stored picture in the card's shape, fine enough for the picture that browsers send in the card's place. */
export const inCardSize = (picture: string | undefined) => picture && oss.asking(picture, "resize,m_fill,h_768,w_960/format,jpg");
