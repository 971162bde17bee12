import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { storage } from "./storage";

const keys = {
  poster: global.STORAGE_GLOBAL_IS_SHARE_POSTER,
  moments: global.STORAGE_GLOBAL_IS_SHARE_WX_CIRCLE_HELPER,
  article: global.STORAGE_GLOBAL_IS_SHARE_INFO,
};

/** What the phone remembers of a finished task. */
export interface ShareTaskFlag {
  /** A date as its JSON text. */
  finishedTime: string;
  isFinished: true;
}

/** The insurance helper gives its advisers something to share each day. This ticks one of the tasks off. */
export async function finishShareTask(task: keyof typeof keys): Promise<void> {
  await storage.trySave(keys[task], { finishedTime: new Date().toJSON(), isFinished: true } satisfies ShareTaskFlag);
  GlobalNotification.updateInsuranceHelper();
}

/** As the insurance site calls them; null for a task that nobody has finished on this phone. */
export async function shareTaskFlags() {
  const flagOf = (task: keyof typeof keys) => storage.get<ShareTaskFlag>(keys[task]);
  const [isShareInfo, isSharePoster, isShareWxCircleHelper] = await Promise.all([flagOf("article"), flagOf("poster"), flagOf("moments")]);
  return { isShareInfo, isSharePoster, isShareWxCircleHelper };
}
