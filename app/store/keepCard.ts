import { global } from "@/common/global";
import type { User } from "@/common/User";
import { deviceEvents } from "@/native/deviceEvents";
import { store } from "./store";
import { userActions } from "./userActions";

/** Keeps on the phone what an adviser has changed of the business card, and shows it on every card that is drawn just now. */
export async function keepCard(changes: Partial<User> & Pick<User, "id">): Promise<void> {
  const change = await store.dispatch(userActions.reset(changes));
  if (change) deviceEvents.emit(global.UPDATE_CARD_SUCCESS_NOTIFICATION, { newUser: change.data });
}
