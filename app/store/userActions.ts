import { global } from "@/common/global";
import type { User } from "@/common/User";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { LOGIN_SUCCESS, LOGOUT_SUCCESS, USER_CHANGE, type UserAction } from "./slices/user";
import type { AppThunk } from "./store";

type UserThunk = AppThunk<Promise<UserAction>>;

/** Each reports only once the change is stored. A record without a token keeps the stored one. */
export const userActions = {
  loginSuccess:
    (data: User): UserThunk =>
    async (dispatch) => {
      await userStorage.saveUser(data);
      return dispatch({ type: LOGIN_SUCCESS, data });
    },

  logoutSuccess: (): UserThunk => async (dispatch) => {
    await Promise.all([
      userStorage.deleteUser(),
      imInfoStorage.deleteImInfo(),
      // The next manager on this phone must not open on this one's department.
      storage.delete(global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT),
    ]);
    return dispatch({ type: LOGOUT_SUCCESS, data: null });
  },

  /** The signed-in adviser's own record has changed. */
  reset:
    (data: User): UserThunk =>
    async (dispatch) => {
      await userStorage.saveUser(data);
      return dispatch({ type: USER_CHANGE, data });
    },
};
