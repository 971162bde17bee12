/*
 * Shows a picture, a text saying that there are no leads yet, and a button. It holds no state, and
 * the caller decides through `onPress` where the button leads.
 */
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./NoClues.module.css";

/** Replaces the graph until the adviser has visitors. */
export function NoClues({ onPress }: { onPress: () => void }) {
  return (
    <div className={styles.empty}>
      <img src={screenPictures.relationGraph.empty} alt="" width={160} height={160} />
      <p>
        您还没有客户线索，暂无图谱生成
        <br />
        可以多多分享早报收获客户线索
      </p>
      <BaseTouchable className={styles.button} onPress={onPress}>
        去转发早报
      </BaseTouchable>
    </div>
  );
}
