import type { posters as calls } from "@/net/calls/posters";
import { pictureOf } from "../seed/pictureOf";
import { answersFor } from "./answersFor";

export const posters = answersFor<typeof calls>({
  listPosterCategory: (_sent, request) => request.contentPage(request.state.posterCategories),

  listPosterByCategory({ recommendation, categoryId }, request) {
    const matching = request.state.posters.filter((poster) =>
      recommendation ? poster.isRecommended : poster.categoryId === Number(categoryId),
    );
    const { content, ...page } = request.contentPage(matching);
    return { ...page, content: content.map(({ id, title }) => ({ id, uri: request.picture(pictureOf("poster", title)) })) };
  },
});
