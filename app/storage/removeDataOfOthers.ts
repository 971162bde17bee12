import { global } from "@/common/global";
import type { User } from "@/common/User";
import { storage } from "./storage";

const key = "kro.global.last.adviser";

/** What an adviser finds again after a sign-out, and nobody else may see. */
const ofAdviser = [
  global.STORAGE_GLOBAL_IS_SHARE_INFO,
  global.STORAGE_GLOBAL_IS_SHARE_POSTER,
  global.STORAGE_GLOBAL_IS_SHARE_WX_CIRCLE_HELPER,
  global.STORAGE_GLOBAL_RANK_ACHIEVEMENT,
];

/** Removes what another adviser has left on the phone. Call it at each sign-in. */
export async function removeDataOfOthers({ id }: Pick<User, "id">): Promise<void> {
  if ((await storage.get<User["id"]>(key)) === id) return;
  await Promise.all(ofAdviser.map(storage.delete));
  await storage.keep(key, id);
}
