export const login = {
  mobilephone: new URL("../../../img/login/mobile.svg", import.meta.url).href,
  password: new URL("../../../img/login/password.svg", import.meta.url).href,
  confirm_password: new URL("../../../img/login/confirm-password.svg", import.meta.url).href,
  sms_verification_code: new URL("../../../img/login/sms-code.svg", import.meta.url).href,
  verification_code: new URL("../../../img/login/picture-code.svg", import.meta.url).href,
  back_blue: new URL("../../../img/login/back-blue.svg", import.meta.url).href,
  check: new URL("../../../img/login/check.svg", import.meta.url).href,
  check_blank: new URL("../../../img/login/check-blank.svg", import.meta.url).href,
};
