import { BaseTouchable } from "@/components/baseControls";
import styles from "./FileRow.module.css";

interface Props {
  /** The address of an icon for the type of the file. */
  icon: string;
  name?: string;
  onPress: () => void;
}

export const FileRow = ({ icon, name, onPress }: Props) => (
  <BaseTouchable isRow className={styles.file} onPress={onPress}>
    <img src={icon} alt="" />
    <span data-lines={2}>{name || "-"}</span>
  </BaseTouchable>
);
