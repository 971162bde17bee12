import { adviserOfLink } from "../figures/advisers";
import { shownProducts } from "../figures/recommendations";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { adviserCard } from "./adviserCard";
import { gonePage } from "./gonePage";
import { player } from "./player";
import { serviceRows } from "./serviceRows";
import { sitePage } from "./sitePage";

/** A short video as customers see it, with the product below that an adviser has put there. */
export function sharedVideoPage(query: URLSearchParams, state: State): string {
  const video = state.shortVideos.find(({ id }) => String(id) === query.get("id"));
  if (!video) return gonePage("短视频", "请向您的理财师索取最新的视频。");
  const { title, cover, recording, product } = video;
  const services = serviceRows(shownProducts(state, product ? [product.id] : []));
  const body = `<section class="upright">${player(recording, cover)}<h1>${escapeText(title)}</h1></section>
${services && `<section><h2>相关产品</h2>${services}</section>`}
${adviserCard(adviserOfLink(state, query))}`;
  return sitePage({ title, body, style: ".upright .cover { height: 68vh; margin-top: 0; background: #000; }" });
}
