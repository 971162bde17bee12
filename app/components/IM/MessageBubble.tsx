import type { ReactNode } from "react";
import { PressArea } from "./PressArea";
import type { RowProps } from "./RowProps";
import styles from "./MessageBubble.module.css";

/** The part of a message that can be pressed and held. Its children set the background colour. */
export function MessageBubble({ children, ...row }: RowProps & { children?: ReactNode }) {
  return (
    <PressArea
      className={styles.bubble}
      onPress={() => row.onMsgContentClick?.({ ...row })}
      onLongPress={() => row.onMsgContentLongClick?.({ ...row })}
    >
      {children}
    </PressArea>
  );
}
