import { DateX } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useToday } from "@/components/useToday";
import styles from "./AgendaTitle.module.css";

/** The selected day. If it isn't today, pressing it returns to today. */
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
