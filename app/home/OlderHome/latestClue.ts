import { api, convertDate, global, image, storage } from "@/common";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import { ownKey } from "@/storage/ownKey";

/** The latest visit to something that the adviser has shared, as one line. */
export interface ClueLine {
  itemAvatar: string;
  itemContent: string;
  /** Returns how long ago the visit was. */
  itemDate: () => string | undefined;
  /** True if the adviser hasn't seen this visit before. */
  itemNews: boolean;
}

/** An example for advisers who have no clues yet. */
export const sampleClue: ClueLine = {
  itemAvatar: image.studio.clueAvatar,
  itemContent: "看了我分享的资讯，获得新的营销线索(示例)",
  itemDate: () => "1小时前",
  itemNews: false,
};

/** Loads the latest clue, and marks it as seen. */
export async function loadLatestClue(): Promise<ApiResult<ClueLine>> {
  const { data, ...reply } = normalizeReply(await api.getLatestMarketClue());
  if (data?.id === undefined) return reply;
  const { id, avatar, description = "", accessTime } = data;
  const seenKey = ownKey(global.STORAGE_GLOBAL_NEW_CLUE);
  const itemNews = (await storage.get(seenKey)) !== id;
  if (itemNews) await storage.trySave(seenKey, id);
  const itemDate = () => convertDate(accessTime, "cnhhmm");
  return { ...reply, data: { itemAvatar: avatar || sampleClue.itemAvatar, itemContent: description, itemDate, itemNews } };
}
