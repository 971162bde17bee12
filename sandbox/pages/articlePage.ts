/*
 * Renders an article with its source, its content, matching services and a few other articles of
 * the same category. The adviser from the link is looked up first, since the page for a missing
 * article receives the adviser as well. `sourceOf` supplies the line with author and date both
 * under the title and in the rows of `articleRow`, which the business card page uses too.
 */
import { monthDayText } from "../dates";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import type { Article } from "../seed/articles";
import { pictureOf } from "../seed/pictureOf";
import { adviserOfLink } from "../selectors/advisers";
import { publishedArticles, servicesBelow, sharedArticle } from "../selectors/articles";
import { adviserCard } from "./adviserCard";
import { gonePage } from "./gonePage";
import { serviceRows } from "./serviceRows";
import { sitePage } from "./sitePage";

const RELATED_ARTICLES = 3;

/** Returns the page of one of the enterprise's articles, with the adviser who has shared it. */
export function articlePage(query: URLSearchParams, state: State, { pagesOrigin }: Origins): string {
  const adviser = adviserOfLink(state, query);
  const article = sharedArticle(state, query.get("value"));
  if (!article) return gonePage("资讯", "请向您的理财师索取最新的文章。", { adviser });
  const { title, categoryId, content } = article;
  const picture = pagesOrigin + pictureOf("article", title);
  // Leaves out the article itself by identity, not by id, so both selectors have to hand out the
  // same object.
  const others = publishedArticles(state).filter((one) => one !== article && one.categoryId === categoryId);
  const services = serviceRows(servicesBelow(article, adviser, state), state);
  // Only the exact text "true" hides the card. The adviser is still passed to `servicesBelow` in
  // that case.
  const body = `${query.get("hideCard") === "true" ? "" : adviserCard(adviser)}
<section>
<h1>${escapeText(title)}</h1>
<small>${sourceOf(article)}</small>
<img class="cover" src="${picture}" alt="">
${content}
</section>
${services && `<section><h2>推荐服务</h2>${services}</section>`}
<section><h2>相关阅读</h2>${others
    .slice(0, RELATED_ARTICLES)
    .map((other) => articleRow(other))
    .join("")}</section>`;
  return sitePage({ title, body, share: { text: "天维财富为您精选的资讯", picture } });
}

/**
 * Without an author only the date remains, with no separator before it. The author is already
 * escaped here, so callers insert the result as it is.
 */
const sourceOf = ({ author, time }: Article) => [escapeText(author), monthDayText(time)].filter(Boolean).join("　");

export const articleRow = (article: Article) =>
  `<a class="row" href="/share/discoverNews?value=${article.outId}"><img src="${pictureOf("article", article.title)}" alt=""><span>${escapeText(article.title)}<small>${sourceOf(article)}</small></span></a>`;
