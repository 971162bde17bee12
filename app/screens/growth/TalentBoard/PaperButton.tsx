import { BaseTouchable } from "@/components/baseControls";
import styles from "./PaperButton.module.css";

/** Opens the morning paper, which advisers forward to get clues. */
export const PaperButton = ({ onPress }: { onPress: () => void }) => (
  <BaseTouchable className={styles.button} onPress={onPress}>
    去转发早报
  </BaseTouchable>
);
