/*
 * Lays out a clue as a pressable part with picture, name and a line below, and a free place at the
 * right.
 */
import type { ReactNode } from "react";
import { asString } from "@/common/outsideValues";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { RoundPicture } from "@/components/RoundPicture/RoundPicture";
import type { Clue } from "@/net/records/Clue";
import styles from "./ClueRow.module.css";

interface Props {
  clue: Clue;
  onPress: (clue: Clue) => void;
  /** The line below the name. */
  children: ReactNode;
  /** Shown at the right. A press on it doesn't call `onPress`. */
  end?: ReactNode;
}

/**
 * `end` stands beside the touchable, not inside it. Moved inside, a press on a button there could
 * also reach `onPress`.
 */
export const ClueRow = ({ clue, onPress, children, end }: Props) => (
  <div className={styles.clue}>
    <BaseTouchable isRow className={styles.who} onPress={() => onPress(clue)}>
      <RoundPicture uri={asString(clue.avatar)} size={40} />
      <span className={styles.text}>
        <strong data-lines={1}>{asString(clue.nickName) || "-"}</strong>
        <small>{children}</small>
      </span>
    </BaseTouchable>
    {end}
  </div>
);
