import { isSameId } from "@/common/isSameId";
import { Avatar } from "./Avatar";
import { MessageBubble } from "./MessageBubble";
import { MessageState } from "./MessageState";
import { MessageTime } from "./MessageTime";
import { PressArea } from "./PressArea";
import type { RowProps } from "./RowProps";
import { UserName } from "./UserName";
import styles from "./Message.module.css";

/** A message with its author. The layout of the user's own messages is mirrored. */
export function Message(row: RowProps) {
  const { showTime, showUserName, messageStyle, messageContent, onMsgClick } = row;
  const answer = () => onMsgClick?.({ ...row });
  return (
    <PressArea className={styles.message} style={messageStyle} onPress={answer} onLongPress={answer}>
      {showTime && (row.renderTime?.({ ...row }) ?? <MessageTime {...row} />)}
      <div className={styles.line} data-own={isSameId(row.user?.id, row.fromUserId) || undefined}>
        {row.renderAvatar?.({ ...row }) ?? <Avatar {...row} />}
        <div className={styles.column}>
          {showUserName && (row.renderUserName?.({ ...row }) ?? <UserName {...row} />)}
          <MessageBubble {...row}>{messageContent ? messageContent({ ...row }) : <div className={styles.empty} />}</MessageBubble>
          {row.renderStateView?.({ ...row }) ?? <MessageState {...row} />}
        </div>
      </div>
    </PressArea>
  );
}
