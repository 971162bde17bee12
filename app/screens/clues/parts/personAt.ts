import { asString } from "@/common/outsideValues";
import type { RelayStep } from "@/net/records/RelayPath";
import { userStorage } from "@/storage/userStorage";

/** Returns the person at a step of a visitor's path. The adviser's name and portrait are the current ones, not those in the step. */
export function personAt({ receiverRealm, nickname, avatar }: RelayStep): { name?: string; picture?: string } {
  if (receiverRealm !== "USER") return { name: asString(nickname), picture: asString(avatar) };
  const { name, pictureUrl } = userStorage.context ?? {};
  return { name, picture: pictureUrl };
}
