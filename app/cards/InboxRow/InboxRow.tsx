import type { ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./InboxRow.module.css";

interface Props {
  /** A round picture of the sender. */
  picture: ReactNode;
  unread: number;
  /** Higher numbers are shown as "99+" or "999+". */
  maxCount: 99 | 999;
  title?: string;
  time?: string;
  /** The latest message. */
  lastMessage?: string;
  isLast: boolean;
  onPress: () => void;
}

/** The messages of one sender or one kind: how many are unread, and the latest one. */
export function InboxRow({ picture, unread, maxCount, title, time, lastMessage, isLast, onPress }: Props) {
  return (
    <BaseTouchable isRow className={styles.row} data-last={isLast || undefined} onPress={onPress}>
      <span className={styles.picture} data-most={maxCount} data-wide={unread > 99 || undefined}>
        {picture}
        {unread > 0 && (
          <span className={styles.unread} aria-label={`${unread}条未读`}>
            {unread > maxCount ? `${maxCount}+` : unread}
          </span>
        )}
      </span>
      <span className={styles.texts}>
        <span className={styles.heading}>
          <strong data-lines={1}>{title}</strong>
          <time>{time}</time>
        </span>
        <span className={styles.line} data-lines={1}>
          {lastMessage}
        </span>
      </span>
    </BaseTouchable>
  );
}
