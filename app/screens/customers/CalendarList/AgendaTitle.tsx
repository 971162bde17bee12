import { DateX, isToday } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./AgendaTitle.module.css";

/** The day on top of the agenda. From any other a press leads back to today. */
export function AgendaTitle({ day, onShowToday }: { day: string; onShowToday: () => void }) {
  const date = new DateX(day).format("YYYY年M月D日");
  if (isToday(day)) return date;
  return (
    <BaseTouchable className={styles.title} onPress={onShowToday}>
      {date}
      <small>回到今天</small>
    </BaseTouchable>
  );
}
