/*
 * Groups the action creators for the app, the user and the left menu in one object.
 */
import { appActions } from "./appActions";
import { setCurSelect, setLeftMenu } from "./slices/leftMenu";
import { userActions } from "./userActions";

export const globalActions = {
  appActions,
  userActions,
  leftMenuActions: { setLeftMenu, setCurSelect },
};
