import type { wealth as calls } from "@/net/calls/wealth";
import type { WealthArticle as Answered } from "@/net/records/WealthArticle";
import type { RequestContext } from "../platform/RequestContext";
import { pictureOf } from "../seed/pictureOf";
import type { WealthArticle } from "../seed/wealthArticles";
import { answersFor } from "./answersFor";

export const wealth = answersFor<typeof calls>({
  selectFortunePageByTagId(_sent, request) {
    const newestFirst = request.state.wealthArticles.toSorted((one, other) => other.time - one.time);
    return request.rowsPage(newestFirst.map((article) => articleRow(article, request)));
  },

  getFortuneInfoById({ id }, request) {
    const article = request.state.wealthArticles.find((one) => one.id === id);
    if (!article) return undefined;
    const row = articleRow(article, request);
    return { ...row, description: (row.avatar && `<p><img src="${row.avatar}" alt=""></p>`) + article.content };
  },
});

const articleRow = ({ id, title, summary, channel, hasPicture, time }: WealthArticle, request: RequestContext) =>
  ({
    id,
    title,
    summary,
    channel,
    avatar: hasPicture ? request.picture(pictureOf("article", title)) : "",
    timePublished: time,
    createTime: time,
  }) satisfies Answered;
