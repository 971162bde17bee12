import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Image } from "@/uiKit";
import styles from "./ScoreBar.module.css";

export interface Influence {
  score: number;
  /** How many colleagues have less, with its "%". */
  ratio: string;
}

interface Props {
  /** Missing while it is on its way. */
  influence?: Influence;
  onExplain: () => void;
}

/** Lies over the graph's upper edge. */
export const ScoreBar = ({ influence, onExplain }: Props) => (
  <div className={styles.bar}>
    <p data-lines={2}>{influence && `您的人脉影响力分值为${influence.score}分，超过了${influence.ratio}的同事。`}</p>
    <BaseTouchable aria-label="人脉影响力分值说明" onPress={onExplain}>
      <Image source={screenPictures.relationGraph.explain} />
    </BaseTouchable>
  </div>
);
