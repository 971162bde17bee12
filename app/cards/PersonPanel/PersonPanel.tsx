import type { CSSProperties, ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { RoundPicture } from "@/uiKit";
import styles from "./PersonPanel.module.css";

interface Props {
  /** Called for presses anywhere on the panel, except on its other buttons. */
  onPress?: () => void;
  /** Leaves out the line below the panel. */
  isLast?: boolean;
  style?: CSSProperties;
  /** The address of the picture. */
  avatar?: string;
  name?: ReactNode;
  /** Shown to the right of the name. */
  mark?: ReactNode;
  note?: string;
  /** Shown at the right edge, for example a `CallButton`. */
  end?: ReactNode;
  children?: ReactNode;
}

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
