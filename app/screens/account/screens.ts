/*
 * Connects the screen names of the "account" group with their components and with the parameters
 * that each one takes. The declaration extends the app-wide ScreenParams type and exists for the
 * compiler alone, while the table below it is the value that the app uses at run time. Both list
 * the same names, so a screen that is added, renamed or removed has to be changed in both.
 */
import { screenName } from "@/common/screenName";
import type { User, UserDepartment } from "@/common/User";
import { defineScreens } from "@/navigation/defineScreens";
import { Agreement } from "./Agreement/Agreement";
import { Authentication } from "./Authentication/Authentication";
import { AuthenticationResult } from "./AuthenticationResult/AuthenticationResult";
import { ChangeMobile } from "./ChangeMobile/ChangeMobile";
import { ChangePassword } from "./ChangePassword/ChangePassword";
import { ConfirmMobile } from "./ConfirmMobile/ConfirmMobile";
import { Department } from "./Department/Department";
import { EnterpriseSearch, type EnterpriseSearchParams } from "./EnterpriseSearch/EnterpriseSearch";
import { ForgottenPassword, type ForgottenPasswordParams } from "./ForgottenPassword/ForgottenPassword";
import { GesturePasswordAdd, type GesturePasswordAddParams } from "./GesturePasswordAdd/GesturePasswordAdd";
import { GesturePasswordEdit, type GesturePasswordEditParams } from "./GesturePasswordEdit/GesturePasswordEdit";
import { GesturePasswordSwitch } from "./GesturePasswordSwitch/GesturePasswordSwitch";
import { InsuranceProducts, type InsuranceProductsParams } from "./InsuranceProducts/InsuranceProducts";
import { MessageSettings } from "./MessageSettings/MessageSettings";
import { PrivacyPolicy } from "./PrivacyPolicy/PrivacyPolicy";
import { Profile } from "./Profile/Profile";
import { Registration } from "./Registration/Registration";
import { ResetPassword, type ResetPasswordParams } from "./ResetPassword/ResetPassword";
import { Version } from "./Version/Version";

/**
 * TypeScript merges this interface with the other declarations of ScreenParams, such as the one
 * for the entrance screens. A name may therefore be declared again elsewhere only with the same
 * type.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.USER_ENTERPRISE_SEARCH]: EnterpriseSearchParams;
    [screenName.USER_REGIST]: {};
    [screenName.USER_FORGOTPASSWORD]: ForgottenPasswordParams;
    /**
     * Holds the mobile number that the new password is for; the screen has no field to type it in.
     */
    [screenName.USER_REST_PASSWORD]: ResetPasswordParams;
    [screenName.USER_AUTHENTICATION]: {};
    [screenName.USER_AUTHENTICATION_RESULT]: {};
    [screenName.USER_INSURANCE_SERVICE]: InsuranceProductsParams;
    /**
     * The title is optional, so the terms can be opened with or without one; the version screen
     * passes it.
     */
    [screenName.USER_REGIST_PROTOCOL]: { title?: string };
    [screenName.USER_PRIVACY_POLICY]: {};
    [screenName.USER_PROFILE]: {};
    /**
     * This step and the next, like the password and message screens, require a whole user, so the
     * caller must have loaded the record before it opens them.
     */
    [screenName.USER_MOBILE_STEP_0]: { user: User };
    [screenName.USER_MOBILE_STEP_1]: { user: User };
    [screenName.USER_PASSWORD]: { user: User };
    [screenName.USER_GESTURE_PASSWORD]: {};
    [screenName.USER_GESTURE_PASSWORD_ADD]: GesturePasswordAddParams;
    [screenName.USER_GESTURE_PASSWORD_EDIT]: GesturePasswordEditParams;
    [screenName.USER_VERSION]: {};
    /**
     * Unlike the user above, the list may be missing, so the department screen has to accept
     * undefined.
     */
    [screenName.USER_DESPARTMENT]: { empDeptVoList?: UserDepartment[] };
    [screenName.USER_MESSAGE]: { user: User };
  }
}

/**
 * The keys are computed from screenName, so a changed name there carries over to this table and to
 * the types above.
 */
export const screens = defineScreens<"account">({
  [screenName.USER_ENTERPRISE_SEARCH]: EnterpriseSearch,
  [screenName.USER_REGIST]: Registration,
  [screenName.USER_FORGOTPASSWORD]: ForgottenPassword,
  [screenName.USER_REST_PASSWORD]: ResetPassword,
  [screenName.USER_AUTHENTICATION]: Authentication,
  [screenName.USER_AUTHENTICATION_RESULT]: AuthenticationResult,
  [screenName.USER_INSURANCE_SERVICE]: InsuranceProducts,
  [screenName.USER_REGIST_PROTOCOL]: Agreement,
  [screenName.USER_PRIVACY_POLICY]: PrivacyPolicy,
  [screenName.USER_PROFILE]: Profile,
  [screenName.USER_MOBILE_STEP_0]: ConfirmMobile,
  [screenName.USER_MOBILE_STEP_1]: ChangeMobile,
  [screenName.USER_PASSWORD]: ChangePassword,
  [screenName.USER_GESTURE_PASSWORD]: GesturePasswordSwitch,
  [screenName.USER_GESTURE_PASSWORD_ADD]: GesturePasswordAdd,
  [screenName.USER_GESTURE_PASSWORD_EDIT]: GesturePasswordEdit,
  [screenName.USER_VERSION]: Version,
  [screenName.USER_DESPARTMENT]: Department,
  [screenName.USER_MESSAGE]: MessageSettings,
});
