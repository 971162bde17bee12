import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useRenderEachMinute } from "@/components/useRenderEachMinute";
import type { ClueLine } from "./latestClue";
import styles from "./ClueRow.module.css";

export function ClueRow({ clue, onPress }: { clue: ClueLine; onPress: () => void }) {
  useRenderEachMinute();
  const { itemAvatar, itemContent, itemDate, itemNews } = clue;
  return (
    <BaseTouchable className={styles.row} onPress={onPress}>
      <span>访问记录</span>
      <img src={image.discovery.horn} alt="" />
      <img className={styles.avatar} src={itemAvatar} alt="" />
      <span className={styles.text} data-lines={1}>
        {itemContent}
      </span>
      <span className={styles.date}>{itemDate()}</span>
      {itemNews && <i className={styles.dot} aria-label="有新线索" />}
    </BaseTouchable>
  );
}
