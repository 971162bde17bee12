/*
 * Asks for the visitor's preferences and fills one block with a failure and a retry button, a
 * donut with its legend, or the advice to send more content. `interestSlices` turns the raw tags
 * into sorted, coloured slices, which the chart and the legend share, so their colours agree.
 * Forwarding a paper is left to the page through `onForwardPaper`.
 */
import { Chart } from "@/cards/cardLibrary";
import { api, image } from "@/common";
import type { ChartSlice } from "@/components/Chart/Donut";
import { wholePercent } from "@/components/Chart/wholePercent";
import { FailureView } from "@/components/EmptyView/FailureView";
import { useQuery } from "@/screen/useQuery";
import { NormalButton } from "@/uiKit";
import { ExplainedBlock } from "../../parts/ExplainedBlock";
import { PieLegend } from "../../parts/PieLegend";
import { interestSlices } from "./interestSlices";
import styles from "./Interests.module.css";

interface Props {
  unionId?: string;
  onForwardPaper: () => void;
}

const meaning = "投资偏好预测基于AI和大数据算法，通过分析访客浏览的财经早报、资讯等内容，计算出客户潜在的投资偏好。";

/** The topics that the visitor seems to like. If there are too few visits, suggests forwarding a morning paper instead. */
export function Interests({ unionId, onForwardPaper }: Props) {
  const { isPending, data, error, retry } = useQuery(() => api.getUserPrefer({ unionId }));
  // Without data this is an empty list, so having no slices can mean loading, a failure or too few
  // visits. The branches below tell these apart.
  const slices = interestSlices(data?.tags);
  // The error is tested first, since it would otherwise look like too few visits. While loading,
  // an empty donut is drawn, so that the advice doesn't appear briefly before the topics do.
  return (
    <ExplainedBlock title="投资偏好预测" explanation={[meaning]}>
      <div className={styles.body}>
        {error ? (
          <FailureView msg={error.msg} style={{ height: 240 }} onRetry={retry} />
        ) : isPending || slices.length > 0 ? (
          <Donut slices={slices} />
        ) : (
          <TooFewVisits onForwardPaper={onForwardPaper} />
        )}
      </div>
    </ExplainedBlock>
  );
}

/**
 * The chart is hidden from screen readers because the legend gives the same slices as text, for
 * example 0.709 as "70%".
 */
const Donut = ({ slices }: { slices: ChartSlice[] }) => (
  <>
    <div className={styles.donut} aria-hidden>
      <Chart.Pie data={slices} showSum={false} />
    </div>
    <PieLegend className={styles.legend} slices={slices} valueText={wholePercent} />
  </>
);

const TooFewVisits = ({ onForwardPaper }: Pick<Props, "onForwardPaper">) => (
  <div className={styles.none} style={{ backgroundImage: `url(${image.leads.pieNonedata})` }}>
    <p>
      该客户浏览内容较少，无法分析投资偏好
      <br />
      建议分享更多早报、资讯等文章给客户
    </p>
    <NormalButton style={{ width: 100, height: 32 }} onPress={onForwardPaper}>
      去转发早报
    </NormalButton>
  </div>
);
