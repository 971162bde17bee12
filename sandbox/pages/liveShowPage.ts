import { enumType } from "@/common/enumType";
import { dateTimeText } from "../answers/dateText";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { pictureOf } from "../seed/pictureOf";
import { recordingOf } from "../seed/recordings";
import { adviserCard } from "./adviserCard";
import { player } from "./player";
import { sitePage } from "./sitePage";

const [ON_AIR, REPLAY] = [2, 4];

/** A live show: what is on the air or can be seen again plays, of any other the page tells when it is or was. */
export function liveShowPage(query: URLSearchParams, state: State, { pages }: Origins): string {
  const show = state.liveShows.find(({ id, isWithdrawn }) => String(id) === query.get("value") && !isWithdrawn);
  if (!show) return gone;
  const { id, title, brief, points, speaker, start, status, mayBeShared } = show;
  const adviser = state.advisers.find(({ outId }) => outId === query.get("faId"));
  const picture = pictureOf("live", title);
  const plays = status === ON_AIR || status === REPLAY;
  const body = `${adviser ? adviserCard(adviser) : ""}<section>
${plays ? player(recordingOf("VIDEO", id), picture) : `<img class="cover" src="${picture}" alt="">`}
<h1>${escapeText(title)}</h1>
<small>${enumType.LiveShowStatus[status]?.name}　${dateTimeText(start).slice(0, -3)}　主讲人：${speaker}</small>
<p>${escapeText(brief)}</p>
<ul>${points.map((point) => `<li>${escapeText(point)}</li>`).join("")}</ul>
</section>`;
  return sitePage({ title, body, share: mayBeShared ? { text: brief, picture: pages + picture } : undefined });
}

const gone = sitePage({ title: "直播", body: `<section><h1>内容已失效</h1><p>请向您的理财师了解最近的直播。</p></section>` });
