import { global } from "@/common/global";
import type { User } from "@/common/User";
import { deviceEvents } from "@/native/deviceEvents";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { Query } from "@/net/Query";
import { store } from "./store";
import { userActions } from "./userActions";

/** Stores changes of the adviser's record, and updates all business cards. */
export async function updateStoredUser(changes: Partial<User> & Pick<User, "id">): Promise<void> {
  const change = await store.dispatch(userActions.reset(changes));
  if (change) deviceEvents.emit(global.UPDATE_CARD_SUCCESS_NOTIFICATION, { newUser: change.data });
}

/**
 * Loads and stores the adviser's record after a save that got no reply. Resolves after the first attempt. Further ones follow
 * until there is a reply, even if the screen has closed.
 */
export async function reloadStoredUser(): Promise<MyInfo | undefined> {
  const query = new Query(() => api.getMyInfo());
  const stop = query.subscribe(() => {
    if (!query.isReplyLost()) stop();
    if (query.data) void updateStoredUser(query.data);
  });
  return (await query.loadIfNeeded()).data;
}
