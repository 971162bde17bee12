import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { SignIn } from "./SignIn/SignIn";

export const accountScreens = defineScreens({
  [screenName.USER_ENTERPRISE_CODE]: { component: SignIn, example: {} },
  [screenName.USER_ENTERPRISE_SEARCH]: comingSoon(),
  [screenName.USER_LOGIN]: { component: SignIn, example: {} },
  [screenName.USER_REGIST]: comingSoon(),
  [screenName.USER_FORGOTPASSWORD]: comingSoon(),
  [screenName.USER_REST_PASSWORD]: comingSoon(),
  [screenName.USER_AUTHENTICATION]: comingSoon(),
  [screenName.USER_AUTHENTICATION_RESULT]: comingSoon(),
  [screenName.USER_INSURANCE_SERVICE]: comingSoon(),
  [screenName.USER_REGIST_PROTOCOL]: comingSoon(),
  [screenName.USER_PRIVACY_POLICY]: comingSoon(),
  [screenName.USER_PROFILE]: comingSoon(),
  [screenName.USER_MOBILE_STEP_0]: comingSoon(),
  [screenName.USER_MOBILE_STEP_1]: comingSoon(),
  [screenName.USER_PASSWORD]: comingSoon(),
  [screenName.USER_GESTURE_PASSWORD]: comingSoon(),
  [screenName.USER_GESTURE_PASSWORD_ADD]: comingSoon(),
  [screenName.USER_GESTURE_PASSWORD_EDIT]: comingSoon(),
  [screenName.USER_VERSION]: comingSoon(),
  [screenName.USER_DESPARTMENT]: comingSoon(),
  [screenName.USER_MESSAGE]: comingSoon(),
});
