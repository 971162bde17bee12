import type { CallName } from "./routes";

/** Calls that anybody may make. All others are for approved advisers alone. */
export const openCalls: ReadonlySet<CallName> = new Set<CallName>([
  // Signing in and registering.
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

  // The account of an adviser who waits for the approval. Both refuse whoever isn't signed in.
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

  // The insurances that the sign-in form leads to.
  "openAvailable",

  // The products and articles on a business card, which the app asks for without a token.
  "productDetailList",
  "informationDetailList",
]);
