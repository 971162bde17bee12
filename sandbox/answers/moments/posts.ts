import type { moments as calls } from "@/net/calls/moments";
import type { MomentsPost } from "@/net/records/MomentsPost";
import { marketingTimeText } from "../../dates";
import type { RequestContext } from "../../platform/RequestContext";
import { pictureOf } from "../../seed/pictureOf";
import type { Post } from "../../seed/posts";
import { advisersSharesOf, lastTimeOf } from "../../selectors/shares";
import { answersFor } from "../answersFor";

const PUBLISHER = "天维市场部";

/** The ready-made posts of the moments helper. */
export const posts = answersFor<typeof calls>({
  listMomentsCategory: (_sent, { state }) => state.postCategories,
  listMomentsRecommendation: (_sent, request) => pageOf(request, ({ isRecommended }) => isRecommended),
  listMomentsContent: ({ categoryId }, request) => pageOf(request, ofCategory(categoryId)),
  listInsMomentsContent: ({ categoryId }, request) => pageOf(request, ofCategory(categoryId)),
});

const ofCategory = (categoryId: unknown) => (post: Post) => post.categoryId === Number(categoryId);

function pageOf(request: RequestContext, isWanted: (post: Post) => boolean) {
  const matching = request.state.posts.filter(isWanted).toSorted((a, b) => b.time - a.time);
  const { content, ...page } = request.contentPage(matching);
  return { ...page, content: content.map((post) => momentsPost(post, request)) };
}

function momentsPost({ id, comment, pictures, article }: Post, request: RequestContext): MomentsPost {
  const { state, adviser, origins } = request;
  const forwards = advisersSharesOf(state, "CONTENT", id);
  const own = forwards.filter(({ adviserId }) => adviserId === adviser.id).map(lastTimeOf);
  return {
    id,
    comment,
    title: article?.title,
    uri: article && `${origins.pagesOrigin}/share/discoverNews?value=${article.outId}`,
    avatar: pictures.map((picture) => ({ avatar: request.picture(picture) })),
    author: { name: PUBLISHER, avatar: request.picture(pictureOf("logo", PUBLISHER)) },
    shareNumber: new Set(forwards.map(({ adviserId }) => adviserId)).size,
    ...(own.length > 0 && { timeShared: marketingTimeText(Math.max(...own)), userName: `${adviser.name} 转发过` }),
  };
}
