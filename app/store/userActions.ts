import { global } from "@/common/global";
import type { User } from "@/common/User";
import { GrowingIO } from "@/native/GrowingIO";
import { pauseDownloads } from "@/storage/downloads/pauseDownloads";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { forgetAppsConfig } from "./refreshAppsConfig";
import { LOGIN_SUCCESS, LOGOUT_SUCCESS, USER_CHANGE, type UserAction } from "./slices/user";
import type { AppThunk } from "./store";

type UserThunk<Action = UserAction> = AppThunk<Promise<Action>>;

/** Some or all fields of one adviser's record. */
type Told = Partial<User> & Pick<User, "id">;

/** Keys of data that the next adviser on this phone must not get. */
const keysToDelete = [
  global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT,
  global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION,
  global.STORAGE_GLOBAL_MICRO_MARKETING,
  global.STORAGE_GLOBAL_APPS_CONFIG,
];

/** Each reports only once the change is stored, or the phone has no room for it. */
export const userActions = {
  /** The stored adviser may enter the app. */
  loginSuccess:
    (told: Told): UserThunk<UserAction | undefined> =>
    async (dispatch) => {
      const data = await mergeIntoStoredUser(told);
      return data && dispatch({ type: LOGIN_SUCCESS, data });
    },

  logoutSuccess:
    (notice?: string): UserThunk =>
    async (dispatch) => {
      const wasSignedIn = userStorage.context !== null;
      GrowingIO.clearUserId();
      forgetAppsConfig();
      await Promise.all([userStorage.deleteUser(), imInfoStorage.deleteImInfo(), ...keysToDelete.map(storage.delete)]);
      void pauseDownloads();
      return dispatch({ type: LOGOUT_SUCCESS, data: null, notice, wasSignedIn });
    },

  /** The stored adviser's own record has changed. */
  reset:
    (told: Told): UserThunk<UserAction | undefined> =>
    async (dispatch) => {
      const data = await mergeIntoStoredUser(told);
      return data && dispatch({ type: USER_CHANGE, data });
    },
};

/**
 * Lays what the server told of an adviser over the stored record. Replies come late: one about somebody who has
 * signed out meanwhile changes nothing and answers nothing. The token is always the stored one.
 */
async function mergeIntoStoredUser(told: Told): Promise<User | undefined> {
  const stored = await userStorage.getUser();
  // Some replies send the id as text.
  if (!stored || String(stored.id) !== String(told.id)) return undefined;
  const known = Object.entries(told).filter(([, value]) => value !== undefined);
  const { id, token } = stored;
  const user: User = { ...stored, ...Object.fromEntries(known), id, token };
  await userStorage.changeUser(user);
  return user;
}
