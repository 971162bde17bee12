import { global } from "@/common/global";
import type { User } from "@/common/User";
import { storage } from "./storage";

const lastAdviserKey = "kro.global.last.adviser";

/** Keys of data that stay after a sign-out, but only for the same adviser. */
const privateKeys = [
  global.STORAGE_GLOBAL_IS_SHARE_INFO,
  global.STORAGE_GLOBAL_IS_SHARE_POSTER,
  global.STORAGE_GLOBAL_IS_SHARE_WX_CIRCLE_HELPER,
  global.STORAGE_GLOBAL_RANK_ACHIEVEMENT,
];

/** Removes the data of another adviser who has used this phone. Call it at each sign-in. */
export async function removeDataOfOthers({ id }: Pick<User, "id">): Promise<void> {
  if ((await storage.get<User["id"]>(lastAdviserKey)) === id) return;
  await Promise.all(privateKeys.map(storage.delete));
  await storage.trySave(lastAdviserKey, id);
}
