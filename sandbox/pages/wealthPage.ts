import { monthDayText } from "../dates";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { pictureOf } from "../seed/pictureOf";
import { adviserOfLink } from "../selectors/advisers";
import { adviserCard } from "./adviserCard";
import { gonePage } from "./gonePage";
import { sitePage } from "./sitePage";

/** Returns the page of an article on wealth, with the adviser whose link was opened, unless that adviser has hidden the card. */
export function wealthPage(query: URLSearchParams, state: State, { pagesOrigin }: Origins): string {
  const adviser = adviserOfLink(state, query);
  const article = state.wealthArticles.find(({ id }) => id === query.get("value"));
  if (!article) return gonePage("财富干货", "请向您的理财师索取最新的文章。", { adviser });
  const { id, title, summary, channel, hasPicture, time, content } = article;
  const isHidden = state.hiddenCards.some((one) => one.adviserId === adviser?.id && one.realm === "ARTICLE" && one.entityId === id);
  const picture = pagesOrigin + pictureOf("article", title);
  const body = `${isHidden ? "" : adviserCard(adviser)}
<section>
<h1>${escapeText(title)}</h1>
<small>${[channel, monthDayText(time)].filter(Boolean).join("　")}</small>
${hasPicture ? `<img class="cover" src="${picture}" alt="">` : ""}
${content}
</section>`;
  return sitePage({ title, body, share: { text: summary || "天维财富为您精选的资讯", picture } });
}
