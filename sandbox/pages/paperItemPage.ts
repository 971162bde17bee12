import { dayOf } from "../dates";
import { escapeText } from "../pictures/svgPicture";
import type { PaperItem } from "../seed/headlines";
import { pictureOf } from "../seed/pictureOf";
import { sitePage } from "./sitePage";

/** The whole article behind an item of the morning paper. */
export function paperItemPage({ title, content = "" }: PaperItem, time: number): string {
  const sentences = content.match(/[^。]+。?/g) ?? [];
  const body = `<section>
<h1>${escapeText(title)}</h1>
<small>天维财富　${dayOf(time)}</small>
<img class="cover" src="${pictureOf("article", title)}" alt="">
${sentences.map((sentence) => `<p>${escapeText(sentence)}</p>`).join("")}
</section>`;
  return sitePage({ title, body });
}
