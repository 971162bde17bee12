/*
 * Loads the visits of all time once and shows them as a ring with a legend. The reply carries both
 * counts for each source, so switching between visits and visitors only sorts and labels the same
 * data anew, without another request. Ring and legend share one array of slices, which keeps their
 * order and colours in step.
 */
import { useState } from "react";
import { Chart, LineTab } from "@/cards/cardLibrary";
import { api } from "@/common";
import { chinaDay } from "@/common/serverTime";
import { useQuery } from "@/screen/useQuery";
import { ExplainedBlock } from "../parts/ExplainedBlock";
import { PieLegend } from "../parts/PieLegend";
import { sourceSlices, type SourceCount } from "./sourceSlices";
import styles from "./MarketingAnalysis.module.css";

const meaning = "同一用户访问不同来源，访问人数均会进行统计。比如：小明先访问了产品，又访问了财经早报，则两个来源中访问人数均会加1。";
const counts: { value: SourceCount; text: string }[] = [
  { value: "accessCount", text: "访问次数" },
  { value: "userCount", text: "访问人数" },
];
const captions = { accessCount: "总访问次数", userCount: "总访问人数" };

/** Earlier than the first share of any adviser. */
const FIRST_DAY = "2018-01-01";

/** All visits to the adviser's shares, by kind of content. */
export function VisitSources() {
  const [count, setCount] = useState<SourceCount>("accessCount");
  // The end date is computed inside the loader, so a later reload includes the new day.
  // `isPending` hides the sum until the request has finished; otherwise a total would appear
  // before there is data.
  const { isPending, data } = useQuery(() => api.getStatisticClue({ startDate: FIRST_DAY, endDate: chinaDay() }));
  const slices = sourceSlices(data, count);

  return (
    <ExplainedBlock title="访问来源分析" explanation={[meaning]}>
      <div className={styles.body}>
        <LineTab options={counts} value={count} onChange={({ value }) => setCount(value)} />
        <Chart.Pie data={slices} showSum={!isPending} sumText={captions[count]} />
        <PieLegend className={styles.legend} slices={slices} />
      </div>
    </ExplainedBlock>
  );
}
