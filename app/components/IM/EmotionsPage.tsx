import type { CSSProperties } from "react";
import { EMOTIONS_ZHCN } from "@/common/emotions";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./EmotionsPage.module.css";

export interface EmotionCell {
  key: number;
  /** A code such as "[微笑]", or what stands for the delete key. */
  value: string;
}

interface Props {
  dataSource: EmotionCell[];
  onPress?: (value: string) => void;
  style?: CSSProperties;
}

export function EmotionsPage({ dataSource, onPress, style }: Props) {
  return (
    <div className={styles.page} style={style}>
      {dataSource.map(({ key, value }) => (
        <BaseTouchable key={key} debounceMillisecond={0} onPress={() => onPress?.(value)}>
          {value in EMOTIONS_ZHCN ? (
            <img src={EMOTIONS_ZHCN[value]} alt={value.slice(1, -1)} draggable={false} />
          ) : (
            <img src={screenPictures.chat.emotionDelete} alt="删除" draggable={false} className={styles.delete} />
          )}
        </BaseTouchable>
      ))}
    </div>
  );
}
