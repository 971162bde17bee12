import { autoConvertTime } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import type { EducationItem } from "../seed/education";
import { pictureOf } from "../seed/pictureOf";
import { adviserOfLink } from "../selectors/advisers";
import { educationItem, listedEducation } from "../selectors/education";
import { adviserCard } from "./adviserCard";
import { gonePage } from "./gonePage";
import { player } from "./player";
import { sitePage } from "./sitePage";

/** Returns the page of an item of investor education: a recording, or the list of a topic. Without an id it lists all items. */
export function educationPage(query: URLSearchParams, state: State, { pagesOrigin }: Origins): string {
  const adviser = adviserOfLink(state, query);
  const card = adviserCard(adviser);
  const rows = (items: EducationItem[]) => items.map(itemRow).join("");
  const itemId = query.get("value");
  if (!itemId) return sitePage({ title: "财商Club", body: `${card}<section><h2>财商Club</h2>${rows(listedEducation(state))}</section>` });

  const item = educationItem(state, itemId);
  if (!item) return gonePage("财商Club", "请向您的理财师索取最新的内容。", { adviser });
  const { title, summary, speaker, introduction, recording, items } = item;
  const picture = pictureOf("course", title);
  const body = `${card}<section>
${recording ? player(recording, picture) : `<img class="cover" src="${picture}" alt="">`}
<h1>${escapeText(title)}</h1>
${speaker && `<small>主讲人：${escapeText(speaker)}</small>`}
${introduction || `<p>${escapeText(summary)}</p>`}
</section>
${items.length > 0 ? `<section><h2>目录</h2>${rows(items)}</section>` : ""}`;
  return sitePage({ title, body, share: { text: summary, picture: pagesOrigin + picture } });
}

const kinds = { VIDEO: "视频", AUDIO: "音频", TOPIC: "专题" };

export const educationPath = (id: number): string => `${enumType.SharePage.INVESTOR_TRAIN}?value=${id}`;

function itemRow({ id, type, title, recording, items }: EducationItem): string {
  const length = recording ? autoConvertTime(recording.seconds) : `${items.length} 讲`;
  return `<a class="row" href="${educationPath(id)}"><img src="${pictureOf("course", title)}" alt=""><span>${escapeText(title)}<small>${kinds[type]}　${length}</small></span></a>`;
}
