import { enumType } from "@/common/enumType";
import { BaseTouchable } from "@/components/baseControls";
import type { CalendarReminder } from "@/net/records/CalendarReminder";
import { Checkbox } from "@/uiKit";
import styles from "./AgendaItem.module.css";

/** A row of the agenda: a reminder, a day without reminders, or a blank strip. */
export interface AgendaEntry extends Partial<CalendarReminder> {
  /** "YYYY-MM-DD" */
  day: string;
  /** "YYYY-MM-DD HH:mm" */
  date: string;
  /** A `MessageType`, or -1 for a day without reminders. */
  type: number;
  /** Draws a blank strip. */
  empty?: boolean;
}

interface AgendaItemProps {
  data: AgendaEntry;
  /** True while reminders are chosen for deletion: a press ticks the reminder instead of opening it. */
  chooseAble?: boolean;
  chooseAll?: boolean;
  isChosen?: boolean;
  /** Left out if the entry opens nothing. */
  onPress?: (entry: AgendaEntry) => void;
  onChange?: (change: { data: AgendaEntry; checked: boolean }) => void;
}

export function AgendaItem({ data, chooseAble = false, chooseAll = false, isChosen = false, onPress, onChange }: AgendaItemProps) {
  if (data.empty) return <div className={styles.blank} />;
  if (chooseAble && data.canDelete) {
    return (
      <div className={styles.choice}>
        <Checkbox checked={chooseAll || isChosen} onChange={({ checked }) => onChange?.({ data, checked })}>
          <Texts {...data} />
        </Checkbox>
      </div>
    );
  }
  if (chooseAble || !onPress) {
    return (
      <div className={chooseAble ? styles.indented : styles.line}>
        <Texts {...data} />
      </div>
    );
  }
  return (
    <BaseTouchable isRow className={styles.line} onPress={() => onPress(data)}>
      <Texts {...data} />
    </BaseTouchable>
  );
}

function Texts({ type, date, memo, reminderTypeStr }: AgendaEntry) {
  return (
    <span className={styles.texts}>
      {type !== -1 && <time>{date.slice("YYYY-MM-DD ".length)}</time>}
      <span className={styles.content}>
        <span className={styles.memo}>{memo}</span>
        <span className={styles.kind}>
          <span className={styles.dot} style={{ background: enumType.calendar.agendaTypeColor[type] ?? "none" }} />
          {reminderTypeStr}
        </span>
      </span>
    </span>
  );
}
