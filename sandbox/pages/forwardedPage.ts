import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { Platform } from "../platform/Platform";
import type { State } from "../seed";
import type { OwnerContent } from "../seed/forwardings";
import type { Product } from "../seed/products";
import { adviserOfLink } from "../selectors/advisers";
import { recommendedBy, shownProducts } from "../selectors/recommendations";
import { adviserCard } from "./adviserCard";
import { gonePage } from "./gonePage";
import { serviceRows } from "./serviceRows";
import { sitePage } from "./sitePage";

/**
 * Makes articles of any width fit the phone, and keeps them from covering other parts of the page. Sections in articles
 * don't get the style of the page's own sections.
 */
const style = `
  .article { contain: paint; overflow-x: auto; overflow-wrap: break-word; }
  .article * { box-sizing: border-box; max-width: 100%; }
  .article img { height: auto; }
  .article section { margin: 0; padding: 0; background: none; }
  .article > small { display: block; margin-bottom: 14px; }
`;

/** Returns the page of an adviser's copy of an article, with the business card above it and the recommended services below. */
export function forwardedPage(query: URLSearchParams, { state, objects }: Platform, { pagesOrigin }: Origins): string {
  const content = state.ownerContents.find(({ id, isDeleted }) => String(id) === query.get("value") && !isDeleted);
  const adviser = state.advisers.find(({ id }) => id === content?.adviserId);
  const text = content && objects.get(new URL(content.uri.output, pagesOrigin).pathname)?.content.toString();
  if (!content || !adviser || text === undefined)
    return gonePage("文章", "请向您的理财师索取最新的文章。", { adviser: adviserOfLink(state, query) });

  const { title, authorName = "", avatar = "" } = content;
  // Articles by the platform contain their own heading.
  const head = text.includes('id="activity-name"') ? "" : `<h1>${escapeText(title)}</h1><small>${escapeText(authorName)}</small>`;
  const services = serviceRows(servicesOf(content, state), state);
  const body = [
    query.get("hideCard") !== "true" && !isCardHidden(content, state) && adviserCard(adviser),
    `<section class="article">${head}${text}</section>`,
    services && `<section><h2>推荐服务</h2>${services}</section>`,
  ];
  const share = { text: `${adviser.name}为您推荐了一篇文章`, picture: avatar && new URL(avatar, pagesOrigin).href };
  return sitePage({ title, body: body.filter(Boolean).join("\n"), style, share });
}

const isCardHidden = ({ id, adviserId }: OwnerContent, { hiddenCards }: State): boolean =>
  hiddenCards.some((one) => one.adviserId === adviserId && one.realm === "OWNER_CONTENT" && one.entityId === String(id));

function servicesOf({ adviserId }: OwnerContent, state: State): Product[] {
  const ids = recommendedBy(state, adviserId, "OWNER_CONTENT").map(({ entity }) => entity.entityId);
  return shownProducts(state, ids);
}
