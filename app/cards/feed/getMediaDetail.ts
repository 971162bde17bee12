import { api } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { User } from "@/common/User";
import type { FeedItem } from "@/net/records/FeedItem";
import type { Id } from "@/net/records/Id";
import type { FeedContent } from "./FeedContent";

type Detail = Pick<FeedContent, "title" | "type" | "courseId"> & { picture?: string };
type Media = FeedItem["media"];

const details = byCode<Partial<Record<Media, (mediaId: Id, user: User) => Promise<Detail | undefined>>>>({
  async TEACH(courseId, { entId }) {
    const { success, data } = await api.investorEducationDetailFromCenter({ entId, courseId });
    return success && data ? { title: data.title, courseId: data.id, picture: data.picUrl, type: data.type } : undefined;
  },

  async LIVE(id) {
    const { success, data } = await api.liveContentGet({ id });
    return success && data ? { title: data.title, picture: data.picture } : undefined;
  },

  async GENE_ARTICLE(id) {
    const { success, param } = await api.getGenArticleDetail(id);
    return success && param ? { title: param.title, picture: param.avatar } : undefined;
  },
});

/** The entry with the title and the picture of what lies behind it; nothing where that can't be had. */
export async function getMediaDetail(article: FeedItem, user: User): Promise<FeedContent | undefined> {
  const { media, mediaId } = article;
  const detail = mediaId === undefined ? undefined : await details[media]?.(mediaId, user);
  if (!detail) return undefined;
  const { picture, ...others } = detail;
  return { ...article, ...others, avatar: picture ? [{ avatar: picture }] : [] };
}
