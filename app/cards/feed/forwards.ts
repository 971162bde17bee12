import { useSyncExternalStore } from "react";
import { formatServerTime } from "@/common/serverTime";
import type { FeedItem } from "@/net/records/FeedItem";
import { store } from "@/store";
import { noteForward } from "@/store/slices/forwards";

/** Who has shared an entry. */
export interface ForwardInfo {
  userName: string;
}

/** Marks an entry as forwarded just now, wherever it shows. */
export function noteShared(id: FeedItem["id"], { userName }: ForwardInfo): void {
  store.dispatch(noteForward(id, { userName: `${userName} 转发过`, timeShared: formatServerTime().replace(" ", "T") }));
}

/** Who has forwarded an entry last: the adviser, or whom its reply named. */
export function useLastForward(entry: Pick<FeedItem, "id" | "userName" | "timeShared">): Pick<FeedItem, "userName" | "timeShared"> {
  const own = useSyncExternalStore(store.subscribe, () => store.getState().forwards[entry.id]);
  return own && own.timeShared >= (entry.timeShared ?? "") ? own : entry;
}
