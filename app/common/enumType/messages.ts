/** What a push or a stored message is about. */
export const pushType = {
  DAILY_COMMUNICATION: 1,
  INVESTMENT: 2,
  NOTICE: 3,
  BIRTHDAY_REMIND: 4,
  PRODUCT_REMIND: 5,
  RESERVATION_REMIND: 6,
  CUSTOM_CHANGE_REMIND: 7,
  INVESTMENT_REMIND: 8,
  COOPERATE_REMIND: 9,
  CUSTOMER_COMMUNICATION: 10,
  FORCE_LOGOUT: 11,
  INVITE_CUSTOMER: 12,
  MARKETING_REMIND: 15,
  IM_MESSAGE: 16,
  MO_MESSAGE: 17,
  OTHERS: 99,
} as const;

/** What an entry of the message centre is about: its `remindType`. */
export const MessageType = {
  DAILY_COMMUNICATION: 1,
  INVESTMENT: 2,
  NOTICE: 3,
  BIRTHDAY_REMIND: 4,
  SERVICE_REMIND: 5,
  RESERVATION_REMIND: 6,
  INVITE_CUSTOMER: 7,
  INVESTMENT_REMIND: 8,
  COOPERATE_REMIND: 9,
  CUSTOMER_COMMUNICATION: 10,
  POLICY_PAPER_REMIND: 13,
  PRINT_ORDER_REMIND: 14,
  MARKET_ACTIVITY_REMIND: 15,
  CONSULTING_SERVICE: 16,
  OTHERS: 99,
} as const;

/** What a consult-service notice points to. */
export const noticeSource = {
  financial: 1,
  service: 2,
  activity: 3,
  cotent: 4,
  education: 5,
  headline: 6,
  helper: 7,
  liveShow: 8,
} as const;
