import { userStorage } from "@/common";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";

/** Signs out an adviser whose account is under review. Call it before the next sign-in. */
export async function signOutPreviousUser(): Promise<void> {
  if (await userStorage.getUser()) await store.dispatch(globalActions.userActions.logoutSuccess());
}
