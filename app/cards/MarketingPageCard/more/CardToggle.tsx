/*
 * Draws the button that unfolds or folds the details. It keeps no state: label and `aria-expanded`
 * follow `isOpen`.
 */
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./CardDetails.module.css";

interface Props {
  isOpen: boolean;
  onPress: () => void;
}

export const CardToggle = ({ isOpen, onPress }: Props) => (
  <BaseTouchable className={styles.toggle} aria-expanded={isOpen} onPress={onPress}>
    {isOpen ? "收起" : "展开更多"}
    <img src={image.leads.businessCardArrowDown} alt="" />
  </BaseTouchable>
);
