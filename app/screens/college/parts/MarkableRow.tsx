import { image } from "@/common";
import { BaseTouchable, type BaseTouchableProps } from "@/components/baseControls/BaseTouchable";
import styles from "./MarkableRow.module.css";

interface Props extends BaseTouchableProps {
  /** Missing unless rows are being marked. */
  isChecked?: boolean;
}

/** A row with a box to tick while rows are being marked. */
export function MarkableRow({ isChecked, className, children, ...others }: Props) {
  const isMarking = isChecked !== undefined;
  const box = { role: "checkbox", "aria-checked": isChecked, debounceMillisecond: 0 };
  return (
    <BaseTouchable isRow className={`${styles.row} ${className}`} {...others} {...(isMarking && box)}>
      {isMarking && <img src={isChecked ? image.icon.check : image.icon.uncheck} alt="" className={styles.check} />}
      {children}
    </BaseTouchable>
  );
}
