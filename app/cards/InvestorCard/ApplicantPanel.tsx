import type { CSSProperties, ReactNode } from "react";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/uiKit";
import styles from "./ApplicantPanel.module.css";

interface Props {
  onPress?: () => void;
  style?: CSSProperties;
  /** Its address. */
  avatar?: string;
  name?: string;
  /** Right of the name. */
  mark?: ReactNode;
  note: string;
  /** At the panel's right edge. */
  end?: ReactNode;
  children?: ReactNode;
}

/** Who it is, on a white ground that can be pressed anywhere. */
export const ApplicantPanel = ({ onPress, style, avatar, name, mark, note, end, children }: Props) => (
  <div className={styles.panel} style={style}>
    <div className={styles.person}>
      <Image className={styles.avatar} source={avatar ? { uri: avatar } : image.blank.avatar} />
      <div className={styles.texts}>
        <div className={styles.heading}>
          <BaseTouchable className={styles.name} data-lines={1} activeOpacity={1} onPress={() => onPress?.()}>
            {name || "-"}
          </BaseTouchable>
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
