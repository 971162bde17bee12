import { byCode } from "./byCode";

/** The subject of a push message, its `noticeType`. */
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

/**
 * The subject of a message in the message centre, its `remindType`, or of an entry in the calendar, its `reminderType`. Some codes
 * differ from those of `pushType`.
 */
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

export type MessageCode = (typeof MessageType)[keyof typeof MessageType];

/** The names of the message types, as the message centre shows them. */
export const messageTypeNames = byCode<Record<MessageCode, string>>({
  [MessageType.DAILY_COMMUNICATION]: "日常沟通",
  [MessageType.INVESTMENT]: "投资意向",
  [MessageType.NOTICE]: "通知",
  [MessageType.BIRTHDAY_REMIND]: "生日提醒",
  [MessageType.SERVICE_REMIND]: "服务提醒",
  [MessageType.RESERVATION_REMIND]: "预约提醒",
  [MessageType.INVITE_CUSTOMER]: "客户提醒",
  [MessageType.INVESTMENT_REMIND]: "投后提醒",
  [MessageType.COOPERATE_REMIND]: "合作提醒",
  [MessageType.CUSTOMER_COMMUNICATION]: "客户沟通",
  [MessageType.POLICY_PAPER_REMIND]: "保单提醒",
  [MessageType.PRINT_ORDER_REMIND]: "到期提醒",
  [MessageType.MARKET_ACTIVITY_REMIND]: "市场活动提醒",
  [MessageType.CONSULTING_SERVICE]: "咨询服务预约",
  [MessageType.OTHERS]: "其他",
});

/** The kind of content through which a customer has requested a consultation. */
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

export type NoticeSource = (typeof noticeSource)[keyof typeof noticeSource];
