import { enumType, image } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { MessageCode } from "@/common/enumType/messages";
import type { MessageCategory } from "@/net/calls/messages";

const { MessageType, messageTypeNames } = enumType;
const { message } = image;

/** A category as the list shows it. Categories that the app doesn't know have no icon. */
export interface ShownCategory extends MessageCategory {
  icon?: string;
}

const icons = byCode<Record<MessageCode, string>>({
  [MessageType.DAILY_COMMUNICATION]: message.dailyCommunication,
  [MessageType.INVESTMENT]: message.investment,
  [MessageType.NOTICE]: message.notice,
  [MessageType.BIRTHDAY_REMIND]: message.birthdayRemind,
  [MessageType.SERVICE_REMIND]: message.serviceRemind,
  [MessageType.RESERVATION_REMIND]: message.reservationRemind,
  [MessageType.INVITE_CUSTOMER]: message.inviteCustomer,
  [MessageType.INVESTMENT_REMIND]: message.investmentRemind,
  [MessageType.COOPERATE_REMIND]: message.cooperateRemind,
  [MessageType.CUSTOMER_COMMUNICATION]: message.customerCommunication,
  [MessageType.POLICY_PAPER_REMIND]: message.policyPaperRemind,
  [MessageType.PRINT_ORDER_REMIND]: message.printOrderRemind,
  [MessageType.MARKET_ACTIVITY_REMIND]: message.marketActivityRemind,
  [MessageType.CONSULTING_SERVICE]: message.consulting,
  [MessageType.OTHERS]: message.others,
});

/** Leaves out categories without messages. */
export const shownCategories = (list: MessageCategory[] | null | undefined): ShownCategory[] =>
  list
    ?.filter(({ memo }) => memo)
    .map((category) => ({
      ...category,
      remindTypeStr: messageTypeNames[category.remindType] ?? category.remindTypeStr,
      icon: icons[category.remindType],
    })) ?? [];
