/*
 * Loads the influence score and shows it as a sentence, or offers a retry if there is none. The
 * button for the explanation appears in either case.
 */
import { api, asString } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import { useQuery } from "@/screen/useQuery";
import { Image } from "@/uiKit";
import styles from "./ScoreBar.module.css";

interface Props {
  /** False if the adviser has no visitors. */
  isVisible: boolean;
  onExplain: () => void;
}

/** The adviser's influence score, at the top of the graph. */
export function ScoreBar({ isVisible, onExplain }: Props) {
  // Must stay above the early return, because React requires the same hooks on every render. The
  // score is therefore requested even while the bar is hidden.
  const { isPending, data, retry } = useQuery(api.getMarketingInvestorInfluenceScore);
  // Hides the retry and the explanation too, not only the score.
  if (!isVisible) return null;
  return (
    <div className={styles.bar}>
      {data && (
        <p data-lines={2}>
          您的人脉影响力分值为{Number(data.score) || 0}分，超过了{asString(data.ratio) || "0%"}的同事。
        </p>
      )}
      {!data && !isPending && <BaseTouchable onPress={retry}>人脉影响力分值加载失败，点击重试</BaseTouchable>}
      <BaseTouchable aria-label="人脉影响力分值说明" className={styles.explain} onPress={onExplain}>
        <Image source={screenPictures.relationGraph.explain} />
      </BaseTouchable>
    </div>
  );
}
