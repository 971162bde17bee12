import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import styles from "./FloatingBack.module.css";

/** The back button of screens without a header, such as a video or a web page. */
export const FloatingBack = ({ onPress }: { onPress: () => void }) => (
  <BaseTouchable className={styles.back} aria-label="返回" debounceMillisecond={0} onPress={onPress}>
    <img src={image.icon.backWite} alt="" />
  </BaseTouchable>
);
