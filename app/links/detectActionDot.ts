import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { onNewDay } from "@/common/onMinute";
import { countUnread } from "@/native/chat/countUnread";
import type { Unsubscribe } from "@/native/createSignal";
import { api } from "@/net/api";
import { ownKey } from "@/storage/ownKey";
import { storage } from "@/storage/storage";

/** The number of new messages behind a link, or only whether there are any. Null or undefined if that is unknown. */
export type DotValue = number | boolean | null | undefined;

export interface DotSource {
  request(): Promise<DotValue>;
  /** Calls the listener when the value may have changed. */
  addListener(listener: () => void): Unsubscribe;
  /** Loads the value again whenever the page with the badge is refreshed. */
  shouldRefresh?: true;
}

/** The sources of the unread badges, by link. */
const detectActionDot: Readonly<Record<string, DotSource>> = {
  "action://conversation/list": {
    request: () => countUnread().catch(() => undefined),
    addListener: (listener) => GlobalNotification.addImConversationRefreshListeners(() => listener()),
  },
  "action://market/talent/list": {
    request: () => newsOfTalents().catch(() => undefined),
    addListener: (listener) => {
      // The value may change on a new day, because the winner of the day before gets a message.
      const stops = [GlobalNotification.addTalentRefreshListeners(() => listener()), onNewDay(listener)];
      return () => stops.forEach((stop) => stop());
    },
    shouldRefresh: true,
  },
};

export const dotSourceOf = (link: string | undefined): DotSource | undefined =>
  link !== undefined && Object.hasOwn(detectActionDot, link) ? detectActionDot[link] : undefined;

/**
 * Loads the number of new messages from the talent board, or only whether there are any. The platform may report them only
 * once. Therefore a mark is stored until the adviser opens the messages.
 */
async function newsOfTalents(): Promise<DotValue> {
  const key = ownKey(global.STORAGE_GLOBAL_RANK_NEWS);
  let isRead = false;
  const stop = GlobalNotification.addTalentRefreshListeners(() => void (isRead = true));
  const { success, param } = await api.getRankMessageNews().finally(stop);
  if (success && param && !isRead) {
    await storage.trySave(key, true);
    return typeof param === "number" ? param : true;
  }
  return storage.get<boolean>(key);
}
