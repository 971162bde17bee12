import { userStorage } from "@/common";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";

/** Signs out an adviser who is still under review. Call it before somebody signs in on the same forms. */
export async function signOutPreviousUser(): Promise<void> {
  if (await userStorage.getUser()) await store.dispatch(globalActions.userActions.logoutSuccess());
}
