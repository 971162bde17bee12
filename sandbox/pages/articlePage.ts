import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import { pictureOf } from "../seed/pictureOf";
import { articles, type Article } from "./articles";
import { sitePage } from "./sitePage";

export function articlePage(id: string | null, { pages }: Origins): string {
  const article = articles.find((one) => one.id === id) ?? articles[0]!;
  const { title, source, date, content } = article;
  const picture = pages + pictureOf("article", title);
  const others = articles.filter((one) => one !== article);
  const body = `<section>
<h1>${escapeText(title)}</h1>
<small>${escapeText(source)}　${date}</small>
<img class="cover" src="${picture}" alt="">
${content}
</section>
<section><h2>相关阅读</h2>${others.map((other) => articleRow(other)).join("")}</section>`;
  return sitePage({ title, body, share: { text: "天维财富为您精选的资讯", picture } });
}

const articleRow = ({ id, title, source, date }: Article) =>
  `<a class="row" href="/share/discoverNews?value=${id}"><img src="${pictureOf("article", title)}" alt=""><span>${escapeText(title)}<small>${escapeText(source)}　${date}</small></span></a>`;
