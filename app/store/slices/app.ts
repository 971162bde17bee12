/**
 * Holds which root the app shows. `changeAppRoot` creates the action, and the reducer copies its
 * root into a new state, or returns the old state for other actions.
 */
export type Root = "splash" | "login" | "after-login";

export interface AppState {
  /** Missing until the first root has been chosen. */
  root?: Root;
}

export const ROOT_CHANGED = "example.app.ROOT_CHANGED";

export const changeAppRoot = (root: Root) => ({ type: ROOT_CHANGED, root }) as const;

type AppAction = ReturnType<typeof changeAppRoot>;

export function app(state: AppState = {}, action: AppAction): AppState {
  return action.type === ROOT_CHANGED ? { ...state, root: action.root } : state;
}
