import { convertDate } from "@/common/displayText";
import { BaseTouchable } from "@/components/baseControls";
import { RoundPicture } from "@/components/RoundPicture/RoundPicture";
import type { Clue } from "@/net/records/Clue";
import styles from "./MarketingClue.module.css";

interface MarketingClueProps {
  data: Clue;
  onPressItem: (clue: Clue) => void;
  /** Offered while the clue isn't a customer yet. */
  onPressTransform: (clue: Clue) => void;
}

/** Somebody who has opened what the adviser shared, and may become a customer. */
export function MarketingClue({ data, onPressItem, onPressTransform }: MarketingClueProps) {
  const { nickName, avatar, accessTimes, lastAccessTime, register } = data;
  return (
    <div className={styles.clue}>
      <BaseTouchable isRow className={styles.who} onPress={() => onPressItem(data)}>
        <RoundPicture uri={avatar} size={40} />
        <span className={styles.text}>
          <strong>{nickName || "-"}</strong>
          <small>
            访问{accessTimes ?? 0}次 最近访问{convertDate(lastAccessTime, "mmddhhmm") ?? "-"}
          </small>
        </span>
      </BaseTouchable>
      {register ? (
        <span className={styles.converted}>已转化</span>
      ) : (
        <BaseTouchable className={styles.convert} onPress={() => onPressTransform(data)}>
          转化
        </BaseTouchable>
      )}
    </div>
  );
}
