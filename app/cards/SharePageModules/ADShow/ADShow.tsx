/*
 * Shows an advertisement as a pressable picture inside the frame that lets the adviser hide it.
 * While `hide` is set, the frame makes its content inert, so the picture can't be pressed, but the
 * button that shows it again still works.
 */
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import { HideableModule } from "../HideableModule/HideableModule";
import type { AdBlock } from "../PageBlock";
import styles from "./ADShow.module.css";

interface Props {
  data: AdBlock;
  onPress: () => void;
  onHideAction: () => void;
}

export const ADShow = ({ data: { hide, picture }, onPress, onHideAction }: Props) => (
  <div className={styles.advertisement}>
    <HideableModule hide={hide} onHideAction={onHideAction}>
      <BaseTouchable className={styles.picture} aria-label="广告" onPress={() => onPress()}>
        <Image source={{ uri: picture, rounded_corners: 4 }} className={styles.image} />
      </BaseTouchable>
    </HideableModule>
  </div>
);
