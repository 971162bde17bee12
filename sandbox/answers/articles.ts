import type { articles as calls } from "@/net/calls/articles";
import { refuse } from "../platform/Refusal";
import { pictureOf } from "../seed/pictureOf";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";

export const articles = answersFor<typeof calls>({
  listArticleCategory: (_sent, { state }) => state.articleCategories,

  getContentList({ categoryId }, request) {
    const wanted = request.state.articles.filter((article) => article.categoryId === Number(categoryId));
    const rows = wanted
      .toSorted((a, b) => b.time - a.time)
      .map(({ id, title, author, picture, time, subscribeCategory }) => ({
        id,
        title,
        author,
        pictureUrl: request.picture(picture),
        releaseTime: dateTimeText(time),
        subscribeCategory,
      }));
    return request.rows(rows);
  },

  getGenArticleDetail({ id }, request) {
    const { title, summary, author, time, content } =
      request.state.generatedArticles.find((article) => article.id === Number(id)) ?? refuse("文章已下架");
    return {
      title,
      summary,
      avatar: request.picture(pictureOf("article", title)),
      datePosted: dateTimeText(time).slice(0, 10),
      description: content,
      attribute: author ? { author: { name: author } } : {},
    };
  },
});
