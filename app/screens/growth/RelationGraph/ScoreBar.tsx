import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Image } from "@/uiKit";
import styles from "./ScoreBar.module.css";

interface Props {
  score: number;
  /** How many colleagues have less, with its "%". */
  ratio: string;
  onExplain: () => void;
}

/** Lies over the graph's upper edge. */
export const ScoreBar = ({ score, ratio, onExplain }: Props) => (
  <div className={styles.bar}>
    <p data-lines={2}>
      您的人脉影响力分值为{score}分，超过了{ratio}的同事。
    </p>
    <BaseTouchable aria-label="人脉影响力分值说明" onPress={onExplain}>
      <Image source={screenPictures.relationGraph.explain} />
    </BaseTouchable>
  </div>
);
