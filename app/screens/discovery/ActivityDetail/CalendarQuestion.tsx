/*
 * Asks whether to add the activity to the work calendar. It neither closes itself nor saves
 * anything: both are up to the callbacks.
 */
import { BaseTouchable } from "@/components/baseControls";
import styles from "./CalendarQuestion.module.css";

interface Props {
  onCancel: () => void;
  onConfirm: () => void;
}

export const CalendarQuestion = ({ onCancel, onConfirm }: Props) => (
  <div className={styles.box}>
    <h2>添加日历</h2>
    <p>要将活动添加到工作日历中吗？</p>
    <div className={styles.choices}>
      <BaseTouchable isRow onPress={onCancel}>
        取消
      </BaseTouchable>
      <BaseTouchable isRow onPress={onConfirm}>
        确定
      </BaseTouchable>
    </div>
  </div>
);
