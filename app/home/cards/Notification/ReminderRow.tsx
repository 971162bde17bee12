/*
 * Draws one reminder as an icon, a memo and a date. The icon comes from a table that is built
 * once, when the module loads, and is looked up by the reminder's type.
 */
import { enumType, image, asString } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { MessageCode } from "@/common/enumType/messages";
import type { LatestMessage } from "@/net/calls/messages";
import styles from "./ReminderRow.module.css";

const { MessageType } = enumType;
const { notification } = image;

/**
 * Maps each type of message to its picture. A new type needs an entry here, or its reminders
 * appear without an icon.
 */
const icons = byCode<Record<MessageCode, string>>({
  [MessageType.DAILY_COMMUNICATION]: notification.daily,
  [MessageType.INVESTMENT]: notification.investment,
  [MessageType.NOTICE]: notification.notice,
  [MessageType.BIRTHDAY_REMIND]: notification.birthday,
  [MessageType.SERVICE_REMIND]: notification.product,
  [MessageType.RESERVATION_REMIND]: notification.reservation,
  [MessageType.INVITE_CUSTOMER]: notification.change,
  [MessageType.INVESTMENT_REMIND]: notification.investmentRemind,
  [MessageType.COOPERATE_REMIND]: notification.cooperate,
  [MessageType.CUSTOMER_COMMUNICATION]: notification.communication,
  [MessageType.POLICY_PAPER_REMIND]: notification.policy,
  [MessageType.PRINT_ORDER_REMIND]: notification.expired,
  [MessageType.MARKET_ACTIVITY_REMIND]: notification.marketing,
  [MessageType.CONSULTING_SERVICE]: notification.contactme,
  [MessageType.OTHERS]: notification.others,
});

/** A reminder in one line. If its type has no icon, the space of the icon stays empty. */
export function ReminderRow({ reminder: { remindType, memo, remindDateStr } }: { reminder: LatestMessage }) {
  // Undefined for a type that isn't in the table. The span around the icon is drawn anyway, so
  // that the memos of all rows start at the same place.
  const icon = icons[remindType];
  // All white space is removed from the memo, not only at its ends: "陈静 的\n生日" becomes "陈静的生日".
  // This suits Chinese text, but it also joins words that are separated by spaces. If asString
  // gives no text, the memo stays empty.
  return (
    <div className={styles.reminder}>
      <span className={styles.icon}>{icon && <img src={icon} alt="" />}</span>
      <span className={styles.memo} data-lines={1}>
        {asString(memo)?.replace(/\s/g, "")}
      </span>
      <time>{remindDateStr}</time>
    </div>
  );
}
