import { enumType } from "@/common/enumType";
import { listedActivity } from "../figures/activities";
import { adviserOfLink } from "../figures/advisers";
import { educationItem } from "../figures/education";
import { sharedLiveShow } from "../figures/liveShows";
import type { State } from "../seed";
import type { Share } from "../seed/shares";

const { SharePage } = enumType;

type Shown = Pick<Share, "realm" | "entityId" | "title">;

/** The content of those pages whose addresses are on posters as QR codes. */
const shownAt: Readonly<Record<string, (state: State, named: string) => Shown | undefined>> = {
  [SharePage.INVESTOR_TRAIN](state, named) {
    if (!named) return { realm: "TEACHSERIES", title: "财商Club" };
    const item = educationItem(state, named);
    return item && { realm: "TEACH", entityId: String(item.id), title: item.title };
  },
  [SharePage.LIVE_SHOW](state, named) {
    const show = sharedLiveShow(state, named);
    return show && { realm: "LIVE", entityId: named, title: show.title };
  },
  [SharePage.DISCOVER_ASK](state, named) {
    const activity = listedActivity(state, named);
    return activity && { realm: "ACTIVITY", entityId: named, title: activity.name };
  },
};

/**
 * Returns the share for the QR code on a poster. The app saves posters of education items, live shows and activities without a
 * call to the platform, so that the share is only known from its code.
 */
export function savedPoster(path: string, query: URLSearchParams, state: State): Share | undefined {
  const shown = shownAt[path]?.(state, query.get("value") ?? "");
  const id = query.get("parentId");
  const adviser = adviserOfLink(state, query);
  return shown && id && adviser ? { id, adviserId: adviser.id, time: Date.now(), channel: "SHARE", ...shown } : undefined;
}
