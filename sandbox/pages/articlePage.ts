import { monthDayText } from "../answers/dateText";
import { articleBy } from "../figures/articles";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import type { Article } from "../seed/articles";
import { pictureOf } from "../seed/pictureOf";
import { sitePage } from "./sitePage";

/** How many others the page names. */
const OTHERS = 3;

/** The first article stands in for any that isn't there. */
export function articlePage(state: State, id: string | null, { pages }: Origins): string {
  const { articles } = state;
  const article = articleBy(state, id) ?? articles[0]!;
  const { title, categoryId, content } = article;
  const picture = pages + pictureOf("article", title);
  const others = articles.filter((one) => one !== article && one.categoryId === categoryId).slice(0, OTHERS);
  const body = `<section>
<h1>${escapeText(title)}</h1>
<small>${sourceOf(article)}</small>
<img class="cover" src="${picture}" alt="">
${content}
</section>
<section><h2>相关阅读</h2>${others.map((other) => articleRow(other)).join("")}</section>`;
  return sitePage({ title, body, share: { text: "天维财富为您精选的资讯", picture } });
}

const sourceOf = ({ author, time }: Article) => `${escapeText(author)}　${monthDayText(time)}`;

export const articleRow = (article: Article) =>
  `<a class="row" href="/share/discoverNews?value=${article.outId}"><img src="${pictureOf("article", article.title)}" alt=""><span>${escapeText(article.title)}<small>${sourceOf(article)}</small></span></a>`;
