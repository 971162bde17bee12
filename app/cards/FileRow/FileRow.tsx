import { BaseTouchable } from "@/components/baseControls";
import styles from "./FileRow.module.css";

interface Props {
  /** Shows the kind. */
  icon: string;
  name?: string;
  onPress: () => void;
}

/** One of several files that open at a press. */
export const FileRow = ({ icon, name, onPress }: Props) => (
  <BaseTouchable isRow className={styles.file} onPress={onPress}>
    <img src={icon} alt="" />
    <span data-lines={2}>{name || "-"}</span>
  </BaseTouchable>
);
