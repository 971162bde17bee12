import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { countUnread } from "@/native/chat/countUnread";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";

/** What waits behind a link: a number, or merely that there is something. Nothing when it can't be known now. */
export type DotValue = number | boolean | null | undefined;

export interface DotSource {
  request(): Promise<DotValue>;
  /** Tells when to ask again. Answers how to stop. */
  addListener(listener: () => void): () => void;
  /** Also asked again whenever the page is refreshed. */
  shouldRefresh?: true;
}

/** The links that something can wait behind, by their whole text. */
const detectActionDot: Readonly<Record<string, DotSource>> = {
  "action://conversation/list": {
    request: () => countUnread().catch(() => undefined),
    addListener: (listener) => GlobalNotification.addImConversationRefreshListeners(() => listener()),
  },
  "action://market/talent/list": {
    request: () => newsOfTalents().catch(() => undefined),
    addListener: (listener) => GlobalNotification.addTalentRefreshListeners(() => listener()),
    shouldRefresh: true,
  },
};

export const dotSourceOf = (link: string | undefined): DotSource | undefined =>
  link !== undefined && Object.hasOwn(detectActionDot, link) ? detectActionDot[link] : undefined;

/**
 * News stays news until its adviser has opened the board, also when the platform tells of it only once, and when somebody
 * else signs in on the phone meanwhile.
 */
async function newsOfTalents(): Promise<DotValue> {
  const adviser = await userStorage.getUser();
  let isRead = false;
  const stop = GlobalNotification.addTalentRefreshListeners(() => void (isRead = true));
  const { success, param } = await api.getRankMessageNews().finally(stop);
  if (success && param && !isRead) {
    await storage.trySave(global.STORAGE_GLOBAL_RANK_NEWS, adviser?.id);
    return typeof param === "number" ? param : true;
  }
  const unreadBy = await storage.get<number | false>(global.STORAGE_GLOBAL_RANK_NEWS);
  return unreadBy && unreadBy === adviser?.id;
}
