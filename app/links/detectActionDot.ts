import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { countUnread } from "@/native/countUnread";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";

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

/** News stays news until the adviser has opened the board, also when the platform tells of it only once. */
async function newsOfTalents(): Promise<DotValue> {
  const { success, param } = await api.getRankMessageNews();
  if (!success || !param) return storage.get<boolean>(global.STORAGE_GLOBAL_RANK_NEWS);
  await storage.save(global.STORAGE_GLOBAL_RANK_NEWS, true);
  return typeof param === "number" ? param : true;
}
