import { image } from "@/common";
import { BaseTouchable, type BaseTouchableProps } from "@/components/baseControls/BaseTouchable";
import styles from "./SelectableRow.module.css";

interface Props extends BaseTouchableProps {
  /** Only set while the adviser is selecting rows. */
  isChecked?: boolean;
}

export function SelectableRow({ isChecked, className, children, ...others }: Props) {
  const isSelecting = isChecked !== undefined;
  const checkboxProps = { role: "checkbox", "aria-checked": isChecked, debounceMillisecond: 0 };
  return (
    <BaseTouchable isRow className={`${styles.row} ${className}`} {...others} {...(isSelecting && checkboxProps)}>
      {isSelecting && <img src={isChecked ? image.icon.check : image.icon.uncheck} alt="" className={styles.check} />}
      {children}
    </BaseTouchable>
  );
}
