import { useSyncExternalStore } from "react";
import { formatServerTime } from "@/common/serverTime";
import type { FeedItem } from "@/net/records/FeedItem";
import { store } from "@/store";
import { addForward } from "@/store/slices/forwards";

/** The adviser who has shared an entry. */
export interface ForwardInfo {
  userName: string;
}

/** Marks an entry as forwarded just now, on all pages that show it. */
export function markAsForwarded(id: FeedItem["id"], { userName }: ForwardInfo): void {
  store.dispatch(addForward(id, { userName: `${userName} 转发过`, timeShared: formatServerTime().replace(" ", "T") }));
}

/** Returns the last forward of an entry: one that the adviser has just made, or the one in the entry's record. */
export function useLastForward(entry: Pick<FeedItem, "id" | "userName" | "timeShared">): Pick<FeedItem, "userName" | "timeShared"> {
  const own = useSyncExternalStore(store.subscribe, () => store.getState().forwards[entry.id]);
  return own && own.timeShared >= (entry.timeShared ?? "") ? own : entry;
}
