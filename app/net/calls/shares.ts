import { env } from "@/common/env";
import { changes, get, type NoParams, v2, v3 } from "../call";
import type { ShareRecord } from "../records/ShareRecord";

interface MiniProgramPage {
  page: string;
  /** A scene that `getPlexaScence` has returned. */
  scene: string;
  sourceCode?: string;
  is_hyaline?: boolean;
}

export const shares = {
  /** Creates a share and returns its id. The share's link, mini-program scene and record contain this id. */
  getParentId: changes(get<NoParams, string>("/api/v1/activity/share/uuid")),
  getShortUrl: get<{ longUrl: string }, string>("/api/v1/h5/wechat/short"),
  /** Stores a text and returns a short key, which replaces the text in a mini-program's scene. */
  authAddString: v2<{ stringUrl: string }, string>("webApi", "webapi.auth.addstring"),
  /** Returns a picture as Base64 PNG. */
  getWechatWxacode: v2<MiniProgramPage, string>("wcWeb", "wechat.wxacode", {
    defaults: { sourceCode: env.miniProgram.sourceCode, is_hyaline: true },
  }),
  /** Returns whether the enterprise has a mini-program of its own. */
  weChatIsHaveSp: v2<{ sourceCode: string }, boolean>("wcWeb", "wechat.ishave.sp"),
  momentForward: changes(
    v3<ShareRecord>("/api/v1/activity"),
    "getLatestHeadline",
    "getHeadline",
    "getMarketingList",
    "getV2ContentList",
    "listMomentsRecommendation",
    "listMomentsContent",
    "listMomentsHistoryArticle",
    "listWechatArticle",
    "getOwnerContent",
    "getAlarmShareSelf",
    "getStatisticToday",
    "getStatisticTrendShareSelf",
  ),
};
