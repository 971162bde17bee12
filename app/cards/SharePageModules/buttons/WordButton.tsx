import type { ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./buttons.module.css";

interface Props {
  icon?: string;
  children: ReactNode;
  onPress?: () => void;
}

/** What can be done with a block, in a word. */
export const WordButton = ({ icon, children, onPress }: Props) => (
  <BaseTouchable className={styles.word} onPress={() => onPress?.()}>
    {icon && <img src={icon} alt="" />}
    {children}
  </BaseTouchable>
);
