import { PressArea } from "./PressArea";
import type { RowProps } from "./RowProps";
import styles from "./Avatar.module.css";

/** Whoever places it draws the picture. */
export function Avatar(row: RowProps) {
  const { avatarContent, avatarContainerStyles, onAvatarClick } = row;
  return (
    <div style={avatarContainerStyles}>
      <PressArea className={styles.frame} onPress={() => onAvatarClick?.({ ...row })}>
        {avatarContent?.({ ...row }) || <div className={styles.blank} />}
      </PressArea>
    </div>
  );
}
