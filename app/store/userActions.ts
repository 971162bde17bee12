import { global } from "@/common/global";
import type { User } from "@/common/User";
import { GrowingIO } from "@/native/GrowingIO";
import { pauseDownloads } from "@/storage/downloads/pauseDownloads";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { resetAppsConfig } from "./refreshAppsConfig";
import { LOGIN_SUCCESS, LOGOUT_SUCCESS, USER_CHANGE, type UserAction } from "./slices/user";
import type { AppThunk } from "./store";

type UserThunk<Action = UserAction> = AppThunk<Promise<Action>>;

/** Some or all fields of one adviser's record. */
type UserChanges = Partial<User> & Pick<User, "id">;

/** Keys of data that the next adviser on this phone must not see. */
const keysToDelete = [
  global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT,
  global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION,
  global.STORAGE_GLOBAL_MICRO_MARKETING,
  global.STORAGE_GLOBAL_APPS_CONFIG,
];

/** Each function first stores the change on the phone and then dispatches its action, even if the phone's storage is full. */
export const userActions = {
  /** Completes the sign-in, so that the app opens. The adviser's record and token must be stored already. */
  loginSuccess:
    (changes: UserChanges): UserThunk<UserAction | undefined> =>
    async (dispatch) => {
      const data = await mergeIntoStoredUser(changes);
      return data && dispatch({ type: LOGIN_SUCCESS, data });
    },

  logoutSuccess:
    (notice?: string): UserThunk =>
    async (dispatch) => {
      const wasSignedIn = userStorage.context !== null;
      GrowingIO.clearUserId();
      resetAppsConfig();
      await Promise.all([userStorage.deleteUser(), imInfoStorage.deleteImInfo(), ...keysToDelete.map(storage.delete)]);
      void pauseDownloads();
      return dispatch({ type: LOGOUT_SUCCESS, data: null, notice, wasSignedIn });
    },

  /** Changes the stored adviser's record. */
  reset:
    (changes: UserChanges): UserThunk<UserAction | undefined> =>
    async (dispatch) => {
      const data = await mergeIntoStoredUser(changes);
      return data && dispatch({ type: USER_CHANGE, data });
    },
};

/**
 * Merges the changes into the stored record, whose token stays. Returns undefined if the adviser has signed out meanwhile,
 * because replies may arrive late.
 */
async function mergeIntoStoredUser(changes: UserChanges): Promise<User | undefined> {
  const stored = await userStorage.getUser();
  // Some replies send the id as text.
  if (!stored || String(stored.id) !== String(changes.id)) return undefined;
  const known = Object.entries(changes).filter(([, value]) => value !== undefined);
  const { id, token } = stored;
  const user: User = { ...stored, ...Object.fromEntries(known), id, token };
  await userStorage.changeUser(user);
  return user;
}
