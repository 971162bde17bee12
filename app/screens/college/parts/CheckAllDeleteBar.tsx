import { BaseTouchable } from "@/components/baseControls";
import styles from "./CheckAllDeleteBar.module.css";

interface Props {
  /** The label of the button that selects all rows. */
  name?: string;
  isCheckAll?: boolean;
  checkAll: (isChecked: boolean) => void;
  onPressDelete: () => void;
}

/** The bar below a list while the adviser is selecting rows to delete. */
export const CheckAllDeleteBar = ({ name = "全选", isCheckAll = false, checkAll, onPressDelete }: Props) => (
  <div className={styles.bar}>
    <BaseTouchable className={styles.all} aria-pressed={isCheckAll} debounceMillisecond={0} onPress={() => checkAll(!isCheckAll)}>
      {name}
    </BaseTouchable>
    <BaseTouchable className={styles.delete} onPress={() => onPressDelete()}>
      删除
    </BaseTouchable>
  </div>
);
