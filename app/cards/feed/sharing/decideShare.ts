import { api } from "@/common";
import { isReplyLost } from "@/net/normalizeReply";
import type { FeedItem } from "@/net/records/FeedItem";
import { StartedShare } from "@/screen/services/StartedShare";
import { educationCard } from "../../sharing/educationCard";
import { liveShowCard } from "../../sharing/liveShowCard";
import { picturesOf } from "../picturesOf";
import type { FeedShare, ShareRefusal, ShareRequest } from "./FeedShare";
import { generatedArticleShare } from "./generatedArticleShare";
import { paperPage, paperText } from "./paperPage";

/** Loads what is needed to share an entry, and returns the card for WeChat. */
export type DecideShare = (request: ShareRequest) => Promise<FeedShare | ShareRefusal>;

const decisions: Partial<Record<FeedItem["media"], DecideShare>> = {
  async HEADLINE({ item, user, start }) {
    const { mediaId, title = "" } = item;
    const share = await start();
    const url = await share.link(...paperPage({ id: mediaId, title }, user));
    return { share, title, text: paperText, img: picturesOf(item)[0], url, association: { realm: "HEADLINE", entityId: mediaId } };
  },

  /** The page belongs to another site, so its link doesn't contain the id of the share. */
  async ARTICLE({ item }) {
    const { title = "", uri } = item;
    if (!uri) return { refusal: "文章不存在" };
    return { share: new StartedShare(), title, text: paperText, img: picturesOf(item)[0], url: uri };
  },

  GENE_ARTICLE: generatedArticleShare,

  async LIVE({ item: { mediaId = "" }, user, start }) {
    const [{ data: show, ...reply }, share] = await Promise.all([api.liveContentShareGet({ id: mediaId }), start()]);
    if (!reply.success || !show) return { refusal: (isReplyLost(reply) && reply.msg) || "直播信息为空" };
    const card = liveShowCard(show, { user, share, isFromCenter: true });
    return { ...card, association: { realm: "LIVE", entityId: mediaId } };
  },

  /** `mediaId` is the course's id in the marketing centre. The record of the share needs the course's own id. */
  async TEACH({ item, shareType, user, start }) {
    const share = start();
    const { data: course, msg } = await api.investorEducationDetailFromCenter({ entId: user.entId, courseId: item.mediaId ?? "" });
    if (!course) return { refusal: msg || "课程信息为空" };
    const img = course.shareDefaultPic || course.verticalPicUrl || course.poster;
    const { data: card, msg: refusal = "" } = await educationCard(course, { target: shareType, user, share, img, isFromCenter: true });
    return card ? { ...card, association: { realm: "TEACH", entityId: course.id } } : { refusal };
  },
};

/** Returns the function for entries of this kind, or undefined if the entry consists of pictures. */
export const decisionFor = ({ media }: FeedItem) => (Object.hasOwn(decisions, media) ? decisions[media] : undefined);
