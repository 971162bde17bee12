import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import styles from "./FloatingBack.module.css";

/** The way back where a film or a page takes the header's place. */
export const FloatingBack = ({ onPress }: { onPress: () => void }) => (
  <BaseTouchable className={styles.back} aria-label="返回" debounceMillisecond={0} onPress={onPress}>
    <img src={image.icon.backWite} alt="" />
  </BaseTouchable>
);
