import { memo } from "react";
import { isSameId } from "@/common/isSameId";
import type { MessageListItem } from "./MessageListItem";
import type { MessageRowProps } from "./MessageRowProps";
import styles from "./MessageRow.module.css";

interface Props extends MessageRowProps {
  item: MessageListItem;
  /** The row above. */
  before?: MessageListItem;
}

/** One row of a chat window, by its type. */
export const MessageRow = memo(function MessageRow({ item, before, renderRow, user }: Props) {
  const message = { ...item.values };
  const own = renderRow?.(message);
  if (own) return own;
  if (item.type === "system") return <div className={`${styles.row} ${styles.notice}`}>{message.msgText}</div>;
  if (item.type !== "normal") return null;
  const isOwn = isSameId(message.fromUserId, user?.id);
  return (
    <div className={`${styles.row} ${isOwn ? styles.own : ""}`} data-first={!before || undefined}>
      {message.msgText}
    </div>
  );
});
