import type { articles as calls } from "@/net/calls/articles";
import type { ArticleRow } from "@/net/records/Article";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import type { Article } from "../seed/articles";
import { pictureOf } from "../seed/pictureOf";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";

export const articles = answersFor<typeof calls>({
  listArticleCategory: (_sent, { state }) => state.articleCategories,

  getContentList({ categoryId }, request) {
    const wanted = request.state.articles.filter((article) => !categoryId || article.categoryId === Number(categoryId));
    const rows = wanted.toSorted((a, b) => b.time - a.time).map((article) => articleRow(article, request));
    return request.rows(rows);
  },

  /** All of them show the same market review. */
  getVideoCovers: (_sent, { origins }) => ({ videoObj: { video_url: `${origins.pages}/media/market-review.mp4` } }),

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

export const articleRow = ({ id, title, author, picture, time, subscribeCategory }: Article, request: AnswerRequest): ArticleRow => ({
  id,
  title,
  author,
  pictureUrl: request.picture(picture),
  releaseTime: dateTimeText(time),
  subscribeCategory,
});
