/*
 * Maps the names used for signing in to picture addresses. `verification_code` is the file
 * `picture-code`, while `sms_verification_code` is `sms-code`.
 */
import { picture } from "./picture";

export const login = {
  mobilephone: picture("login/mobile"),
  password: picture("login/password"),
  confirm_password: picture("login/confirm-password"),
  sms_verification_code: picture("login/sms-code"),
  verification_code: picture("login/picture-code"),
  back_blue: picture("login/back-blue"),
  check: picture("login/check"),
  check_blank: picture("login/check-blank"),
};
