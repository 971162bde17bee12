/*
 * Draws the buttons to edit and to share a card. What a press does is left to the callbacks of the
 * caller.
 */
import { NormalButton } from "@/uiKit";
import styles from "./CardButtons.module.css";

interface Props {
  editCard?: () => void;
  shareCard?: () => void;
}

export const CardButtons = ({ editCard, shareCard }: Props) => (
  <div className={styles.buttons}>
    <NormalButton clazz="btn-outline-primary" onPress={editCard}>
      编辑名片
    </NormalButton>
    <NormalButton clazz="btn-primary" onPress={shareCard}>
      分享名片
    </NormalButton>
  </div>
);
