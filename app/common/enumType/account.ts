/** The edition of the enterprise's platform. */
export const systemType = { KRO: 1, KRO_MARKET: 2, KRO_PLEXA: 3 } as const;

/** The state of an adviser's account. */
export const independentAdviserStatus = {
  APPLY: 0,
  SUCCESS: 1,
  DISABLED: 2,
  ENABLED: 3,
  DISMISSION: 4,
  TODISMISSION: 5,
  FAILED: 99,
} as const;

export type AdviserStatus = (typeof independentAdviserStatus)[keyof typeof independentAdviserStatus];

/** The purpose of an SMS code. */
export const sendCodeType = {
  FIND_PASSWORD: 0,
  REGISTER: 1,
  UPDATE_MOBILE_CONFIRM_OLD_PHONE: 2,
  UPDATE_MOBILE_CONFIRM_NEW_PHONE: 3,
  SHARE: 4,
  INVITE: 5,
  SMSCODE_LOGIN: 6,
} as const;
