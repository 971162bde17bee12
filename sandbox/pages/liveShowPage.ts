import { enumType } from "@/common/enumType";
import { dateTimeText } from "../dates";
import { adviserOfLink } from "../figures/advisers";
import { canBeWatched, sharedLiveShow } from "../figures/liveShows";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { pictureOf } from "../seed/pictureOf";
import { recordingOf } from "../seed/recordings";
import { adviserCard } from "./adviserCard";
import { gonePage } from "./gonePage";
import { player } from "./player";
import { sitePage } from "./sitePage";

/**
 * A live show: what is on the air or can be seen again plays, of any other the page tells when it is or was. Advisers
 * share it from the app's own screen, whose links say by whom the visitors come.
 */
export function liveShowPage(query: URLSearchParams, state: State): string {
  const show = sharedLiveShow(state, query.get("value"));
  if (!show) return gonePage("直播", "请向您的理财师了解最近的直播。");
  const { id, title, brief, points, speaker, start, status } = show;
  const picture = pictureOf("live", title);
  const body = `${adviserCard(adviserOfLink(state, query))}<section>
${canBeWatched(show) ? player(recordingOf("VIDEO", id), picture) : `<img class="cover" src="${picture}" alt="">`}
<h1>${escapeText(title)}</h1>
<small>${enumType.LiveShowStatus[status]?.name}　${dateTimeText(start).slice(0, -3)}　主讲人：${escapeText(speaker)}</small>
<p>${escapeText(brief)}</p>
<ul>${points.map((point) => `<li>${escapeText(point)}</li>`).join("")}</ul>
</section>`;
  return sitePage({ title, body });
}
