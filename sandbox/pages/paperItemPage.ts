import { dayOf } from "../dates";
import { escapeText } from "../pictures/svgPicture";
import type { Adviser } from "../seed/advisers";
import type { PaperItem } from "../seed/headlines";
import { pictureOf } from "../seed/pictureOf";
import { adviserCard } from "./adviserCard";
import { sitePage } from "./sitePage";

/** Returns the page with the whole article of an item in the morning paper, and the adviser who has shared the paper. */
export function paperItemPage({ title, content = "" }: PaperItem, time: number, adviser?: Adviser): string {
  const sentences = content.match(/[^。]+。?/g) ?? [];
  const body = `${adviserCard(adviser)}<section>
<h1>${escapeText(title)}</h1>
<small>天维财富　${dayOf(time)}</small>
<img class="cover" src="${pictureOf("article", title)}" alt="">
${sentences.map((sentence) => `<p>${escapeText(sentence)}</p>`).join("")}
</section>`;
  return sitePage({ title, body });
}
