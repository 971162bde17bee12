import { shownProducts } from "../figures/recommendations";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { adviserCard } from "./adviserCard";
import { player } from "./player";
import { serviceRows } from "./serviceRows";
import { sitePage } from "./sitePage";

/** A short video as customers see it, with the product below that an adviser has put there. */
export function sharedVideoPage(query: URLSearchParams, state: State): string {
  const video = state.shortVideos.find(({ id }) => String(id) === query.get("id"));
  if (!video) return gone;
  const { title, cover, recording, product } = video;
  const adviser = state.advisers.find(({ outId }) => outId === query.get("faId"));
  const services = serviceRows(shownProducts(state, product ? [product.id] : []));
  const body = `<section class="upright">${player(recording, cover)}<h1>${escapeText(title)}</h1></section>
${services && `<section><h2>相关产品</h2>${services}</section>`}
${adviser ? adviserCard(adviser) : ""}`;
  return sitePage({ title, body, style: ".upright .cover { height: 68vh; margin-top: 0; background: #000; }" });
}

const gone = sitePage({ title: "短视频", body: `<section><h1>内容已失效</h1><p>请向您的理财师索取最新的视频。</p></section>` });
