import { convertDate } from "@/common/displayText";
import { asNumber } from "@/common/outsideValues";
import { BaseTouchable } from "@/components/baseControls";
import type { Clue } from "@/net/records/Clue";
import { ClueRow } from "./ClueRow";
import styles from "./MarketingClue.module.css";

interface MarketingClueProps {
  data: Clue;
  onPressItem: (clue: Clue) => void;
  /** Called by a button that is only shown until the clue has become a customer. */
  onPressTransform: (clue: Clue) => void;
}

/** A visitor who may become a customer. */
export function MarketingClue({ data, onPressItem, onPressTransform }: MarketingClueProps) {
  const { accessTimes, lastAccessTime, register } = data;
  const end = register ? (
    <span className={styles.converted}>已转化</span>
  ) : (
    <BaseTouchable className={styles.convert} onPress={() => onPressTransform(data)}>
      转化
    </BaseTouchable>
  );
  return (
    <ClueRow clue={data} onPress={onPressItem} end={end}>
      访问{asNumber(accessTimes) ?? 0}次 最近访问{convertDate(lastAccessTime, "mmddhhmm") ?? "-"}
    </ClueRow>
  );
}
