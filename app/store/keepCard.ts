import { global } from "@/common/global";
import type { User } from "@/common/User";
import { deviceEvents } from "@/native/deviceEvents";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { store } from "./store";
import { userActions } from "./userActions";

/** Keeps on the phone what an adviser has changed of the business card, and shows it on every card that is drawn just now. */
export async function keepCard(changes: Partial<User> & Pick<User, "id">): Promise<void> {
  const change = await store.dispatch(userActions.reset(changes));
  if (change) deviceEvents.emit(global.UPDATE_CARD_SUCCESS_NOTIFICATION, { newUser: change.data });
}

/** A change that got no reply may hold all the same: shows on all these cards what the platform has. */
export async function renewCard(): Promise<MyInfo | undefined> {
  const { data } = await api.getMyInfo();
  if (data) await keepCard(data);
  return data;
}
