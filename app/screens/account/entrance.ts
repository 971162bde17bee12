/*
 * Registers the two screens of the "entrance" group, the enterprise code and the login, and
 * declares that neither takes parameters.
 */
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { EnterpriseCode } from "./EnterpriseCode/EnterpriseCode";
import { Login } from "./Login/Login";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.USER_ENTERPRISE_CODE]: {};
    [screenName.USER_LOGIN]: {};
  }
}

export const screens = defineScreens<"entrance">({
  [screenName.USER_ENTERPRISE_CODE]: EnterpriseCode,
  [screenName.USER_LOGIN]: Login,
});
