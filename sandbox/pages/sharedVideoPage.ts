import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { adviserOfLink } from "../selectors/advisers";
import { isListed } from "../selectors/products";
import { productBelow } from "../selectors/shortVideos";
import { adviserCard } from "./adviserCard";
import { gonePage } from "./gonePage";
import { player } from "./player";
import { serviceRows } from "./serviceRows";
import { sitePage } from "./sitePage";

const style = `.upright { padding-top: 0; }
.upright .cover { width: calc(100% + 32px); height: 68vh; margin: 0 -16px 18px; border-radius: 0; background: #000; }`;

/** Returns the page of a short video for customers, with the product that an adviser has added. */
export function sharedVideoPage(query: URLSearchParams, state: State): string {
  const adviser = adviserOfLink(state, query);
  const video = state.shortVideos.find(({ id }) => String(id) === query.get("id"));
  if (!video) return gonePage("短视频", "请向您的理财师索取最新的视频。", { adviser });
  const { title, cover, recording } = video;
  const product = productBelow(state, video, adviser);
  const services = product && isListed(product) ? serviceRows([product], state) : "";
  const body = `<section class="upright">${player(recording, cover)}<h1>${escapeText(title)}</h1></section>
${services && `<section><h2>相关产品</h2>${services}</section>`}
${adviserCard(adviser)}`;
  return sitePage({ title, body, style });
}
