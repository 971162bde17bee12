import { BaseTouchable } from "@/components/baseControls";
import styles from "./SelectionFooter.module.css";

interface Props {
  /** The phone's free space, as a text. */
  capacity?: string;
  canStart: boolean;
  onOpenCache: () => void;
  onStart: () => void;
}

export const SelectionFooter = ({ capacity, canStart, onOpenCache, onStart }: Props) => (
  <footer className={styles.footer}>
    <small>可用空间{capacity}</small>
    <div className={styles.actions}>
      <BaseTouchable className={styles.look} onPress={onOpenCache}>
        查看缓存
      </BaseTouchable>
      <BaseTouchable className={styles.start} disabled={!canStart} onPress={onStart}>
        开始下载
      </BaseTouchable>
    </div>
  </footer>
);
