import { combineReducers, configureStore, type ThunkAction, type UnknownAction } from "@reduxjs/toolkit";
import { app } from "./slices/app";
import { forwards } from "./slices/forwards";
import { leftMenu } from "./slices/leftMenu";
import { npdc } from "./slices/npdc";
import { service } from "./slices/service";
import { tabbar } from "./slices/tabbar";
import { LOGOUT_SUCCESS, user } from "./slices/user";

/** Returns a slice that is cleared at a sign-out, so that the next adviser doesn't see its data. */
function clearedAtSignOut<State, Action extends { type: string }>(slice: (state: State | undefined, action: Action) => State) {
  return (state: State | undefined, action: Action) => slice(action.type === LOGOUT_SUCCESS ? undefined : state, action);
}

/** Creates a store. The app has one, and tests create their own. */
export function createStore() {
  return configureStore({
    reducer: combineReducers({
      app,
      user,
      tabbar,
      leftMenu: clearedAtSignOut(leftMenu),
      service: clearedAtSignOut(service),
      npdc: clearedAtSignOut(npdc),
      forwards: clearedAtSignOut(forwards),
    }),
    // Tab descriptors contain the store and the sign-in context, which can't be serialized.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
}

export type AppStore = ReturnType<typeof createStore>;
export type StoreState = ReturnType<AppStore["getState"]>;
export type AppThunk<Result = void> = ThunkAction<Result, StoreState, undefined, UnknownAction>;

export const store = createStore();
