import { api } from "@/common";
import type { FeedItem } from "@/net/records/FeedItem";
import { StartedShare } from "@/screen/services/StartedShare";
import { liveShowCard } from "../../sharing/liveShowCard";
import { picturesOf } from "../picturesOf";
import { courseShare } from "./courseShare";
import type { FeedShare, ShareRefusal, ShareWish } from "./FeedShare";
import { generatedArticleShare } from "./generatedArticleShare";
import { paperPage, paperText } from "./paperPage";

/** Works out what goes out, with the server's help. */
export type DecideShare = (wish: ShareWish) => Promise<FeedShare | ShareRefusal>;

const decisions: Partial<Record<FeedItem["media"], DecideShare>> = {
  async HEADLINE({ item, user, start }) {
    const { mediaId, title = "" } = item;
    const share = await start();
    const url = await share.link(...paperPage({ id: mediaId, title }, user));
    return { share, title, text: paperText, img: picturesOf(item)[0], url, association: { realm: "HEADLINE", entityId: mediaId } };
  },

  /** Somebody else's page, which knows nothing of shares. */
  async ARTICLE({ item }) {
    const { title = "", uri } = item;
    if (!uri) return { refusal: "文章不存在" };
    return { share: new StartedShare(), title, text: paperText, img: picturesOf(item)[0], url: uri };
  },

  GENE_ARTICLE: generatedArticleShare,

  async LIVE({ item: { mediaId = "" }, user, start }) {
    const [{ success, data: show }, share] = await Promise.all([api.liveContentShareGet({ id: mediaId }), start()]);
    if (!success || !show) return { refusal: "直播信息为空" };
    const card = liveShowCard(show, { user, share, isFromCenter: true });
    return { ...card, association: { realm: "LIVE", entityId: mediaId } };
  },

  TEACH: courseShare,
};

/** How an entry of this kind is shared; nothing for one that consists of pictures. */
export const decisionFor = ({ media }: FeedItem) => (Object.hasOwn(decisions, media) ? decisions[media] : undefined);
