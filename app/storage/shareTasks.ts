import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { ownKey } from "./ownKey";
import { storage } from "./storage";

const keys = {
  poster: global.STORAGE_GLOBAL_IS_SHARE_POSTER,
  moments: global.STORAGE_GLOBAL_IS_SHARE_WX_CIRCLE_HELPER,
  article: global.STORAGE_GLOBAL_IS_SHARE_INFO,
};

/** The stored record of a finished task. */
export interface ShareTaskFlag {
  /** A date as returned by `toJSON()`. */
  finishedTime: string;
  isFinished: true;
}

/** Marks a task of the insurance helper as finished. The helper gives advisers some content to share each day. */
export async function finishShareTask(task: keyof typeof keys): Promise<void> {
  await storage.trySave(ownKey(keys[task]), { finishedTime: new Date().toJSON(), isFinished: true } satisfies ShareTaskFlag);
  GlobalNotification.updateInsuranceHelper();
}

/** Returns the records of the finished tasks, under the names that the insurance site uses. Unfinished ones are null. */
export async function shareTaskFlags() {
  const flagOf = (task: keyof typeof keys) => storage.get<ShareTaskFlag>(ownKey(keys[task]));
  const [isShareInfo, isSharePoster, isShareWxCircleHelper] = await Promise.all([flagOf("article"), flagOf("poster"), flagOf("moments")]);
  return { isShareInfo, isSharePoster, isShareWxCircleHelper };
}
