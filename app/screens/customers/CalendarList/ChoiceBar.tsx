import { BaseTouchable } from "@/components/baseControls";
import { Checkbox } from "@/uiKit";
import styles from "./ChoiceBar.module.css";

interface ChoiceBarProps {
  isShown: boolean;
  /** The number of selected reminders. */
  count: number;
  isAllChosen: boolean;
  onChooseAll: (all: boolean) => void;
  onDelete: () => void;
}

/** The bar that slides in at the bottom while the adviser is selecting reminders to delete. */
export function ChoiceBar({ isShown, count, isAllChosen, onChooseAll, onDelete }: ChoiceBarProps) {
  return (
    <div className={styles.place} data-shown={isShown || undefined} inert={!isShown}>
      <div className={styles.bar}>
        <Checkbox checked={isAllChosen} style={{ gap: 8, height: "100%" }} onChange={({ checked }) => onChooseAll(checked)}>
          选择全部
        </Checkbox>
        <BaseTouchable className={styles.delete} disabled={count === 0} onPress={onDelete}>
          删除
        </BaseTouchable>
      </div>
    </div>
  );
}
