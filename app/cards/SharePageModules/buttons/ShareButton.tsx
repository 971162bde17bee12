import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./buttons.module.css";

interface Props {
  /** Part of the label for screen readers, because a page has several of these buttons. */
  title?: string;
  onPress?: () => void;
}

/** Shares a block, or one of its items, as a picture. */
export const ShareButton = ({ title = "", onPress }: Props) => (
  <BaseTouchable className={styles.share} aria-label={`分享${title}`} onPress={() => onPress?.()}>
    <img src={image.leads.listShareIcon} alt="" />
  </BaseTouchable>
);
