import type { moments as calls } from "@/net/calls/moments";
import type { FeedItem } from "@/net/records/FeedItem";
import { marketingTimeText } from "../../dates";
import type { RequestContext } from "../../platform/RequestContext";
import type { FeedEntry } from "../../seed/feed";
import { pictureOf } from "../../seed/pictureOf";
import { advisersSharesOf, lastTimeOf } from "../../selectors/shares";
import { answersFor } from "../answersFor";

/** The ready-made entries of 今日朋友圈, which advisers can forward unchanged. */
export const feed = answersFor<typeof calls>({
  getV2ContentCategoryList: (_sent, { state }) => state.feedCategories,

  getV2ContentList({ categoryId }, request) {
    const { feed: all } = request.state;
    const matching = categoryId ? all.filter((entry) => entry.categoryId === Number(categoryId)) : all;
    const { content, ...page } = request.contentPage(matching.toSorted((a, b) => b.time - a.time));
    return { ...page, content: content.map((entry) => feedItem(entry, request)) };
  },

  getFeedBannerList: (_sent, request) =>
    request.contentPage(
      request.state.feedBanners.map(({ slogan, promotionForm, path }) => ({
        picture: request.picture(pictureOf("strip", slogan)),
        promotionForm,
        href: path && request.origins.pagesOrigin + path,
      })),
    ),
});

function feedItem(entry: FeedEntry, request: RequestContext): FeedItem {
  const { id, media, mediaId, title, comment, pictures, page, author, time } = entry;
  return {
    id,
    media,
    mediaId,
    title,
    comment,
    avatar: pictures.map((picture) => ({ avatar: request.picture(picture) })),
    uri: page && `${request.origins.pagesOrigin}/share/discoverNews?value=${page}`,
    author: { name: author, avatar: request.picture(pictureOf("logo", author)) },
    timeCreated: marketingTimeText(time),
    ...lastForwardOf(entry, request),
  };
}

function lastForwardOf({ id }: FeedEntry, { state }: RequestContext): Pick<FeedItem, "userName" | "timeShared"> {
  const last = advisersSharesOf(state, "CONTENT", id)
    .toSorted((a, b) => lastTimeOf(a) - lastTimeOf(b))
    .at(-1);
  if (!last) return {};
  return {
    userName: state.advisers.find((adviser) => adviser.id === last.adviserId)?.name,
    timeShared: marketingTimeText(lastTimeOf(last)),
  };
}
