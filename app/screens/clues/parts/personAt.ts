import { asString } from "@/common/asString";
import type { RelayStep } from "@/net/records/RelayPath";
import { userStorage } from "@/storage/userStorage";

/** Who took a step. The adviser is shown as on the other screens, whatever the step has kept. */
export function personAt({ receiverRealm, nickname, avatar }: RelayStep): { name?: string; picture?: string } {
  if (receiverRealm !== "USER") return { name: asString(nickname), picture: asString(avatar) };
  const { name, pictureUrl } = userStorage.context ?? {};
  return { name, picture: pictureUrl };
}
