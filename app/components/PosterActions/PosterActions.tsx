/*
 * Renders a button for sharing and one for saving, and leaves both actions to the callbacks. The
 * icons have an empty `alt`, because the text next to them names the action.
 */
import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./PosterActions.module.css";

interface Props {
  onShare: () => void;
  onSave: () => void;
}

/** The buttons below a poster. */
export const PosterActions = ({ onShare, onSave }: Props) => (
  <div className={styles.actions}>
    <BaseTouchable onPress={onShare}>
      <img src={image.icon.posterShare} alt="" />
      分享海报
    </BaseTouchable>
    <BaseTouchable onPress={onSave}>
      <img src={image.icon.posterDownload} alt="" />
      保存海报
    </BaseTouchable>
  </div>
);
