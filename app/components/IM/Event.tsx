import { BaseTouchable } from "../baseControls/BaseTouchable";
import { MessageTime } from "./MessageTime";
import { noticePieces, type NoticePiece } from "./noticePieces";
import type { RowProps } from "./RowProps";
import styles from "./Event.module.css";

/** A notice between the messages, for example that somebody has joined. It may contain a link. */
export function Event({ msgText, createTime, showTime, messageStyle, onActionEventClick }: RowProps) {
  const draw = (piece: NoticePiece) =>
    piece.type === "normal" ? (
      piece.title
    ) : (
      <BaseTouchable key="action" className={styles.action} onPress={() => onActionEventClick?.(piece)}>
        {piece.title}
      </BaseTouchable>
    );
  return (
    <div className={styles.event} style={messageStyle}>
      {showTime && <MessageTime createTime={createTime} />}
      <div className={styles.notice}>{noticePieces(msgText).map(draw)}</div>
    </div>
  );
}
