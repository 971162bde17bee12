import { asString } from "@/common/asString";
import type { RelayStep } from "@/net/records/RelayPath";
import { userStorage } from "@/storage/userStorage";

/** Returns who took a step. For the adviser, uses the current name and portrait, which may differ from those in the step. */
export function personAt({ receiverRealm, nickname, avatar }: RelayStep): { name?: string; picture?: string } {
  if (receiverRealm !== "USER") return { name: asString(nickname), picture: asString(avatar) };
  const { name, pictureUrl } = userStorage.context ?? {};
  return { name, picture: pictureUrl };
}
