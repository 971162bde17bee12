import { DateX } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useToday } from "@/components/useToday";
import styles from "./AgendaTitle.module.css";

/** The day on top of the agenda. From any other a press leads back to today. */
export function AgendaTitle({ day, onShowToday }: { day: string; onShowToday: () => void }) {
  const today = useToday();
  const date = new DateX(day).format("YYYY年M月D日");
  if (day === today) return date;
  return (
    <BaseTouchable className={styles.title} onPress={onShowToday}>
      {date}
      <small>回到今天</small>
    </BaseTouchable>
  );
}
