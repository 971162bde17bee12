import type { CallName } from "./routes";

/** Calls that need no sign-in. All others are only for approved advisers. */
export const publicCalls: ReadonlySet<CallName> = new Set<CallName>([
  // Sign-in and registration.
  "login",
  "authCodeLogin",
  "register",
  "findPassword",
  "getGraphicCode",
  "captchaByUuid",
  "sendCheckCode",
  "checkAuthCode",
  "getAgreementDetail",
  "logout",

  // The account of an adviser under review. Both calls check the sign-in themselves.
  "getMyInfo",
  "idAuth",

  // Settings that the app loads at its start.
  "checkVersion",
  "passportCardConfig",
  "passportOtherParams",
  "searchAdvistorAppConfig",
  "getConfig",
  "getMicroMarketing",
  "getEntSystem",
  "getImConfig",
  "getCustomerChannel",
  "getEnterpriseInfo",
  "getEnterpriseInfoByShortCode",
  "isOpenIns",
  "isAreaOpenIns",
  "insSupportFerno",

  // The insurances that the sign-in form links to.
  "openAvailable",

  // The products and articles on a business card, which the app loads without a token.
  "productDetailList",
  "informationDetailList",
]);
