import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./buttons.module.css";

interface Props {
  /** The title of what is shared: a page has several of these buttons. */
  what?: string;
  onPress?: () => void;
}

/** Makes a picture of a block, or of one of its items. */
export const ShareButton = ({ what = "", onPress }: Props) => (
  <BaseTouchable className={styles.share} aria-label={`分享${what}`} onPress={() => onPress?.()}>
    <img src={image.leads.listShareIcon} alt="" />
  </BaseTouchable>
);
