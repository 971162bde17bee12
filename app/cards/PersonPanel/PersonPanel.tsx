import type { CSSProperties, ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { RoundPicture } from "@/uiKit";
import styles from "./PersonPanel.module.css";

interface Props {
  /** A press anywhere but on the panel's other buttons. */
  onPress?: () => void;
  /** No line parts it from another one below. */
  isLast?: boolean;
  style?: CSSProperties;
  /** Its address. */
  avatar?: string;
  name?: ReactNode;
  /** Right of the name. */
  mark?: ReactNode;
  note?: string;
  /** At the panel's right edge, such as a `CallButton`. */
  end?: ReactNode;
  children?: ReactNode;
}

/** Who it is, on a white ground. */
export const PersonPanel = ({ onPress, isLast, style, avatar, name, mark, note, end, children }: Props) => (
  <div className={styles.panel} data-last={isLast || undefined} style={style}>
    <div className={styles.person}>
      <RoundPicture uri={avatar} size={44} pixels={88} />
      <div className={styles.texts}>
        <div className={styles.heading}>
          {onPress ? (
            <BaseTouchable className={styles.name} data-lines={2} fillsPanel onPress={() => onPress()}>
              {name || "-"}
            </BaseTouchable>
          ) : (
            <h2 className={styles.name} data-lines={2}>
              {name || "-"}
            </h2>
          )}
          {mark}
        </div>
        <div className={styles.note} data-lines={1}>
          {note}
        </div>
      </div>
      {end}
    </div>
    {children}
  </div>
);
