import { env } from "@/common/env";
import { get, v2, v3, type NoParams } from "../call";
import type { ShareRecord } from "../records/ShareRecord";

interface MiniProgramPage {
  page: string;
  /** The scene as `getPlexaScence` gives it. */
  scene: string;
  sourceCode?: string;
  is_hyaline?: boolean;
}

export const shares = {
  /** A new share id: the link, the mini-program's scene and the record of one share carry it. */
  getParentId: get<NoParams, string>("/api/v1/activity/share/uuid"),
  getShortUrl: get<{ longUrl: string }, string>("/api/v1/h5/wechat/short"),
  /** Keeps a text, which the answer's short key then stands for in a mini-program's scene. */
  authAddString: v2<{ stringUrl: string }, string>("webApi", "webapi.auth.addstring"),
  /** The answer is a picture, Base64 PNG. */
  getWechatWxacode: v2<MiniProgramPage, string>("wcWeb", "wechat.wxacode", {
    defaults: { sourceCode: env.miniProgram.sourceCode, is_hyaline: true },
  }),
  /** Whether the enterprise has a mini-program of its own. */
  weChatIsHaveSp: v2<{ sourceCode: string }, boolean>("wcWeb", "wechat.ishave.sp"),
  momentForward: v3<ShareRecord>("/api/v1/activity"),
};
