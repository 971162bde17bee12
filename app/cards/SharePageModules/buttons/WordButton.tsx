import type { ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./buttons.module.css";

interface Props {
  icon?: string;
  children: ReactNode;
  onPress?: () => void;
}

/** A text button below a block. */
export const WordButton = ({ icon, children, onPress }: Props) => (
  <BaseTouchable className={styles.word} onPress={() => onPress?.()}>
    {icon && <img src={icon} alt="" />}
    {children}
  </BaseTouchable>
);
