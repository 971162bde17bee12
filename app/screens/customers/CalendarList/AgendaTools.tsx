import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./AgendaTools.module.css";

export function AgendaTools({ onAdd, onEdit }: { onAdd: () => void; onEdit: () => void }) {
  return (
    <div className={styles.tools}>
      <BaseTouchable className={styles.tool} aria-label="新建提醒" onPress={onAdd}>
        <img src={image.strategy.add} alt="" />
      </BaseTouchable>
      <BaseTouchable className={styles.tool} aria-label="批量删除提醒" onPress={onEdit}>
        <img src={image.icon.edit} alt="" />
      </BaseTouchable>
    </div>
  );
}
