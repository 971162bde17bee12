import { BaseTouchable } from "@/components/baseControls";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { MenuEntry } from "./menuEntries";
import styles from "./Menu.module.css";

/** Five entries are shown in one row, any other number in rows of four. */
export function Menu({ entries, onPress }: { entries: readonly MenuEntry[]; onPress: (target: ScreenToOpen) => void }) {
  return (
    <div className={styles.menu} style={{ gridTemplateColumns: `repeat(${entries.length === 5 ? 5 : 4}, 1fr)` }}>
      {entries.map(({ title, source, target }, index) => (
        <BaseTouchable key={index} className={styles.entry} disabled={!target} onPress={() => target && onPress(target)}>
          <img src={source} alt="" />
          <span>{title}</span>
        </BaseTouchable>
      ))}
    </div>
  );
}
