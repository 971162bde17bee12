import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Share } from "../seed/shares";
import { listedActivity } from "../selectors/activities";
import { adviserOfLink } from "../selectors/advisers";
import { educationItem } from "../selectors/education";
import { sharedLiveShow } from "../selectors/liveShows";

const { SharePage } = enumType;

type Shown = Pick<Share, "realm" | "entityId" | "title">;

/** Functions that find the content to which a poster's QR code leads, by the path in the QR code. */
const shownAt: Readonly<Record<string, (state: State, value: string) => Shown | undefined>> = {
  [SharePage.INVESTOR_TRAIN](state, value) {
    if (!value) return { realm: "TEACHSERIES", title: "财商Club" };
    const item = educationItem(state, value);
    return item && { realm: "TEACH", entityId: String(item.id), title: item.title };
  },
  [SharePage.LIVE_SHOW](state, value) {
    const show = sharedLiveShow(state, value);
    return show && { realm: "LIVE", entityId: value, title: show.title };
  },
  [SharePage.DISCOVER_ASK](state, value) {
    const activity = listedActivity(state, value);
    return activity && { realm: "ACTIVITY", entityId: value, title: activity.name };
  },
};

/**
 * Creates the share of a poster from the address in its QR code, because the app doesn't report saved posters of education
 * items, live shows and activities to the platform.
 */
export function savedPoster(path: string, query: URLSearchParams, state: State): Share | undefined {
  const shown = shownAt[path]?.(state, query.get("value") ?? "");
  const id = query.get("parentId");
  const adviser = adviserOfLink(state, query);
  return shown && id && adviser ? { id, adviserId: adviser.id, time: Date.now(), channel: "SHARE", ...shown } : undefined;
}
