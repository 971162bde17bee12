import { enumType, image } from "@/common";
import type { MessageCategory } from "@/net/calls/messages";

const { MessageType } = enumType;
const { message } = image;

/** A category as it shows. One that the app doesn't know has no icon. */
export interface ShownCategory extends MessageCategory {
  icon?: string;
}

/** The categories by their `remindType`. */
const messageList: Readonly<Record<number, Required<Pick<ShownCategory, "remindTypeStr" | "icon">>>> = {
  [MessageType.DAILY_COMMUNICATION]: { remindTypeStr: "日常沟通", icon: message.dailyCommunication },
  [MessageType.INVESTMENT]: { remindTypeStr: "投资意向", icon: message.investment },
  [MessageType.NOTICE]: { remindTypeStr: "通知", icon: message.notice },
  [MessageType.BIRTHDAY_REMIND]: { remindTypeStr: "生日提醒", icon: message.birthdayRemind },
  [MessageType.SERVICE_REMIND]: { remindTypeStr: "服务提醒", icon: message.serviceRemind },
  [MessageType.RESERVATION_REMIND]: { remindTypeStr: "预约提醒", icon: message.reservationRemind },
  [MessageType.INVITE_CUSTOMER]: { remindTypeStr: "客户提醒", icon: message.inviteCustomer },
  [MessageType.INVESTMENT_REMIND]: { remindTypeStr: "投后提醒", icon: message.investmentRemind },
  [MessageType.COOPERATE_REMIND]: { remindTypeStr: "合作提醒", icon: message.cooperateRemind },
  [MessageType.CUSTOMER_COMMUNICATION]: { remindTypeStr: "客户沟通", icon: message.customerCommunication },
  [MessageType.POLICY_PAPER_REMIND]: { remindTypeStr: "保单提醒", icon: message.policyPaperRemind },
  [MessageType.PRINT_ORDER_REMIND]: { remindTypeStr: "到期提醒", icon: message.printOrderRemind },
  [MessageType.MARKET_ACTIVITY_REMIND]: { remindTypeStr: "市场活动提醒", icon: message.marketActivityRemind },
  [MessageType.CONSULTING_SERVICE]: { remindTypeStr: "咨询服务预约", icon: message.consulting },
  [MessageType.OTHERS]: { remindTypeStr: "其他", icon: message.others },
};

/** A category that has no message yet isn't shown. */
export const shownCategories = (list: MessageCategory[] | null | undefined): ShownCategory[] =>
  list?.filter(({ memo }) => memo).map((category) => ({ ...category, ...messageList[category.remindType] })) ?? [];
