import { BaseTouchable } from "@/components/baseControls";
import styles from "./CheckAllDeleteBar.module.css";

interface Props {
  /** What marks all rows. */
  name?: string;
  isCheckAll?: boolean;
  checkAll: (isChecked: boolean) => void;
  onPressDelete: () => void;
}

/** Below a list whose rows are being marked. Stands after the list, which leaves it its height. */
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
