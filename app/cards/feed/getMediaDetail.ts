/*
 * Completes a feed entry with the title and picture of the record that it links to. The entry's
 * media picks a loader from a table, the loader asks the platform and reduces the answer to a
 * common shape, and the result is laid over the entry. A reply without a record is passed on
 * without data, so callers have to check for it.
 */
import { api } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { FeedItem } from "@/net/records/FeedItem";
import type { Id } from "@/net/records/Id";

/** An entry of the feed, with details of the course that it links to. */
export interface FeedContent extends FeedItem {
  type?: EducationCourse["type"];
  courseId?: EducationCourse["id"];
}

/**
 * `picture` is kept apart from the fields of `FeedContent` because it ends up as the entry's
 * `avatar` list.
 */
type Detail = Pick<FeedContent, "title" | "type" | "courseId"> & { picture?: string };
type Media = FeedItem["media"];

const details = byCode<Partial<Record<Media, (mediaId: Id, user: User) => Promise<ApiResult<Detail>>>>>({
  async TEACH(courseId, { entId }) {
    const { data, ...reply } = await api.investorEducationDetailFromCenter({ entId, courseId });
    return { ...reply, data: data && { title: data.title, courseId: data.id, picture: data.picUrl, type: data.type } };
  },

  async LIVE(id) {
    const { data, ...reply } = await api.liveContentGet({ id });
    return { ...reply, data: data && { title: data.title, picture: data.picture } };
  },

  async GENE_ARTICLE(id) {
    const { data, ...reply } = normalizeReply(await api.getGenArticleDetail(id));
    return { ...reply, data: data && { title: data.title, picture: data.avatar } };
  },
});

/** Returns the entry with the title and the picture of the course, live show or article that it links to. */
export async function getMediaDetail(article: FeedItem, user: User): Promise<ApiResult<FeedContent>> {
  const { media, mediaId } = article;
  const load = details[media];
  // An entry with nothing to load, such as one with media PICTURE, succeeds without data and
  // without a request.
  if (mediaId === undefined || !load) return { success: true };
  const { data, ...reply } = await load(mediaId, user);
  if (!data) return reply;
  const { picture, ...others } = data;
  // Later spreads win, so the loaded title replaces the entry's. The entry's own pictures are
  // dropped even if the record has none: `avatar` is then an empty list.
  return { ...reply, data: { ...article, ...others, avatar: picture ? [{ avatar: picture }] : [] } };
}
