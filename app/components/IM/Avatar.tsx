import { PressArea } from "./PressArea";
import type { RowProps } from "./RowProps";
import styles from "./Avatar.module.css";

/** A frame for the user's picture, which `avatarContent` draws. */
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
