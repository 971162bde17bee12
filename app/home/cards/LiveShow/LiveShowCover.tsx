/*
 * Draws the cover picture of a live show with its title and, if the status is known, a coloured
 * label. The whole area is one button, and the caller decides what a press does.
 */
import { enumType } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import type { LiveShow } from "@/net/records/LiveShow";
import styles from "./LiveShowCover.module.css";

export function LiveShowCover({ show, onPress }: { show: LiveShow; onPress: () => void }) {
  // A show without a status counts as status 0. A code that the table doesn't have gives no label.
  const { title, url, liveStatus = 0 } = show;
  const status = enumType.LiveShowStatus[liveStatus];
  return (
    <BaseTouchable className={styles.show} onPress={onPress}>
      <Image className={styles.cover} source={{ uri: url }} />
      <span className={styles.line}>
        <span className={styles.name} data-lines={2}>
          {title || "-"}
        </span>
        {status && (
          <span className={styles.status} style={{ background: status.color }}>
            {status.name}
          </span>
        )}
      </span>
    </BaseTouchable>
  );
}
