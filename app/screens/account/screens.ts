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

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.USER_ENTERPRISE_SEARCH]: EnterpriseSearchParams;
    [screenName.USER_REGIST]: {};
    [screenName.USER_FORGOTPASSWORD]: ForgottenPasswordParams;
    [screenName.USER_REST_PASSWORD]: ResetPasswordParams;
    [screenName.USER_AUTHENTICATION]: {};
    [screenName.USER_AUTHENTICATION_RESULT]: {};
    [screenName.USER_INSURANCE_SERVICE]: InsuranceProductsParams;
    [screenName.USER_REGIST_PROTOCOL]: { title?: string };
    [screenName.USER_PRIVACY_POLICY]: {};
    [screenName.USER_PROFILE]: {};
    [screenName.USER_MOBILE_STEP_0]: { user: User };
    [screenName.USER_MOBILE_STEP_1]: { user: User };
    [screenName.USER_PASSWORD]: { user: User };
    [screenName.USER_GESTURE_PASSWORD]: {};
    [screenName.USER_GESTURE_PASSWORD_ADD]: GesturePasswordAddParams;
    [screenName.USER_GESTURE_PASSWORD_EDIT]: GesturePasswordEditParams;
    [screenName.USER_VERSION]: {};
    [screenName.USER_DESPARTMENT]: { empDeptVoList?: UserDepartment[] };
    [screenName.USER_MESSAGE]: { user: User };
  }
}

const user: User = {
  token: "",
  id: 101,
  entId: 11,
  outId: "fa101",
  name1: "",
  name: "林晓峰",
  mobile: "13800138000",
  status: 1,
  identifiedAuth: 1,
};

const departments: UserDepartment[] = ["上海二部", "上海一部", "华东财富管理中心"].map((deptName, index) => ({
  deptName,
  deptCode: `D${index}`,
  defaultDept: index === 1,
  manager: false,
}));

export const screens = defineScreens<"account">({
  [screenName.USER_ENTERPRISE_SEARCH]: { component: EnterpriseSearch, example: {} },
  [screenName.USER_REGIST]: { component: Registration, example: {} },
  [screenName.USER_FORGOTPASSWORD]: { component: ForgottenPassword, example: { template: "template1" } },
  [screenName.USER_REST_PASSWORD]: { component: ResetPassword, example: { mobile: user.mobile } },
  [screenName.USER_AUTHENTICATION]: { component: Authentication, example: { title: "实名认证" } },
  [screenName.USER_AUTHENTICATION_RESULT]: { component: AuthenticationResult, example: {} },
  [screenName.USER_INSURANCE_SERVICE]: { component: InsuranceProducts, example: {} },
  [screenName.USER_REGIST_PROTOCOL]: { component: Agreement, example: {} },
  [screenName.USER_PRIVACY_POLICY]: { component: PrivacyPolicy, example: {} },
  [screenName.USER_PROFILE]: { component: Profile, example: {} },
  [screenName.USER_MOBILE_STEP_0]: { component: ConfirmMobile, example: { user } },
  [screenName.USER_MOBILE_STEP_1]: { component: ChangeMobile, example: { user } },
  [screenName.USER_PASSWORD]: { component: ChangePassword, example: { user } },
  [screenName.USER_GESTURE_PASSWORD]: { component: GesturePasswordSwitch, example: {} },
  [screenName.USER_GESTURE_PASSWORD_ADD]: { component: GesturePasswordAdd, example: {} },
  [screenName.USER_GESTURE_PASSWORD_EDIT]: {
    component: GesturePasswordEdit,
    example: { type: "modify" },
    examples: { lock: { type: "verify" } },
  },
  [screenName.USER_VERSION]: { component: Version, example: {} },
  [screenName.USER_DESPARTMENT]: { component: Department, example: { empDeptVoList: departments } },
  [screenName.USER_MESSAGE]: { component: MessageSettings, example: { user } },
});
