import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { ImModule } from "@/native/ImModule";
import type { ImConversation } from "@/net/records/ImConversation";
import { RoundPicture } from "@/uiKit";
import styles from "./ConversationRow.module.css";

interface Props {
  conversation: ImConversation;
  isLast: boolean;
  onPress: () => void;
}

/** Who it is with, what was said last, and how much of it is unread. */
export function ConversationRow({ conversation, isLast, onPress }: Props) {
  const { convType, title, avatarUrl, timeStr, subTitle, unReadNum } = conversation;
  return (
    <BaseTouchable isRow className={styles.row} data-last={isLast || undefined} onPress={onPress}>
      <span className={styles.portrait}>
        {convType === ImModule.TIM_C2C ? (
          <RoundPicture uri={avatarUrl} blank={image.studio.im.defaultAvator} size={44} pixels={88} />
        ) : (
          <span className={styles.group}>群</span>
        )}
        {unReadNum > 0 && (
          <span className={styles.unread} aria-label={`${unReadNum}条未读`}>
            {unReadNum > 99 ? "99+" : unReadNum}
          </span>
        )}
      </span>
      <span className={styles.texts}>
        <span className={styles.heading}>
          <strong data-lines={1}>{title || "-"}</strong>
          <time>{timeStr || "-"}</time>
        </span>
        <span className={styles.last} data-lines={1}>
          {subTitle}
        </span>
      </span>
    </BaseTouchable>
  );
}
