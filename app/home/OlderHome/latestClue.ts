import { api, convertDate, global, image, storage } from "@/common";
import { answerOf } from "@/net/answerOf";

/** The latest look at what the adviser has shared, as one line. */
export interface ClueLine {
  itemAvatar: string;
  itemContent: string;
  itemDate?: string;
  /** It hasn't been met before. */
  itemNews: boolean;
}

/** Shows newcomers what will stand here. */
export const sampleClue: ClueLine = {
  itemAvatar: image.studio.clueAvatar,
  itemContent: "看了我分享的资讯，获得新的营销线索(示例)",
  itemDate: "1小时前",
  itemNews: false,
};

const SEEN = global.STORAGE_GLOBAL_NEW_CLUE;

/** Nothing while there is no clue. Whichever clue is answered counts as seen from then on. */
export async function latestClue(tell: (msg?: string) => void): Promise<ClueLine | undefined> {
  const { success, msg, data } = answerOf(await api.getLatestMarketClue());
  if (!success) tell(msg);
  if (!success || data?.id === undefined) return undefined;
  const { id, avatar, description = "", accessTime } = data;
  const itemNews = (await storage.get(SEEN)) !== id;
  if (itemNews) await storage.keep(SEEN, id);
  const itemDate = convertDate(accessTime, "cnhhmm");
  return { itemAvatar: avatar || sampleClue.itemAvatar, itemContent: description, itemDate, itemNews };
}
