import type { User } from "@/common/User";

/**
 * Describes the latest action. A flag such as `loginSuccess` stays set until the next action, so subscribers must compare the
 * state with the previous one.
 */
export interface UserState {
  user?: User | null;
  loginSuccess?: true;
  logoutSuccess?: true;
  /** The reason why the adviser has to sign in again. Shown above the sign-in form. */
  notice?: string;
}

export const LOGIN_SUCCESS = "kro.user.login.success";
export const LOGOUT_SUCCESS = "kro.user.logout.success";
export const USER_CHANGE = "kro.user.change";

export type UserAction =
  | { type: typeof LOGIN_SUCCESS; data: User }
  | { type: typeof LOGOUT_SUCCESS; data: null; notice?: string; wasSignedIn: boolean }
  | { type: typeof USER_CHANGE; data: User };

export function user(state: UserState = {}, action: UserAction): UserState {
  switch (action.type) {
    case LOGIN_SUCCESS:
      return { user: action.data, loginSuccess: true };
    case LOGOUT_SUCCESS:
      // Keeps the first reason. The refusals of requests that are sent after the sign-out would replace it.
      return { user: action.data, logoutSuccess: true, notice: state.logoutSuccess && !action.wasSignedIn ? state.notice : action.notice };
    case USER_CHANGE:
      return { user: action.data };
    default:
      return state;
  }
}
