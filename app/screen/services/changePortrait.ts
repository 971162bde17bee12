import type { User } from "@/common/User";
import type { PictureSource } from "@/native/pictures/imagePicker";
import { api } from "@/net/api";
import { updateStoredUser, reloadStoredUser } from "@/store/updateStoredUser";
import type { ScreenServices } from "../ScreenServices";

type Host = Pick<ScreenServices<{}, {}>, "takeImage" | "toast">;

/**
 * Lets the adviser choose a new portrait, uploads it and returns its address. If the platform refuses it, returns
 * undefined and shows no message. If the reply was lost, returns the address that the platform has stored.
 */
export async function changePortrait(screen: Host, { id }: User, from: PictureSource): Promise<string | undefined> {
  const bus = { api: api.uploadHeadPortrait, name: "img" };
  const { success, data: pictureUrl, unsaved, msg } = await screen.takeImage({ folder: "avatar", from, bus });
  if (unsaved === "maybe") {
    screen.toast.showOnAnyScreen(msg);
    return (await reloadStoredUser())?.pictureUrl;
  }
  if (!success || !pictureUrl) return undefined;
  await updateStoredUser({ id, pictureUrl });
  return pictureUrl;
}
