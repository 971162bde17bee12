import dayjs from "dayjs";
import { useState, type ReactNode } from "react";
import { AnalysisBlockItem, Chart, LineTab } from "@/cards/cardLibrary";
import { api, image } from "@/common";
import { ExplanationButton } from "@/uiKit";
import { useReply } from "../parts/useReply";
import { sourceSlices, type SourceView } from "./sourceSlices";
import styles from "./MarketingAnalysis.module.css";

const title = "访问来源分析";
const meaning = "同一用户访问不同来源，访问人数均会进行统计。比如：小明先访问了产品，又访问了财经早报，则两个来源中访问人数均会加1。";
const views: { value: SourceView; text: string }[] = [
  { value: "access", text: "访问次数" },
  { value: "user", text: "访问人数" },
];
const captions = { access: "总访问次数", user: "总访问人数" };

/** Earlier than anybody's first share. */
const EVER = "2018-01-01";

/**
 * What people looked at, of all that the adviser has ever shared. How long this block gets only the reply tells, so
 * what stands below it shows from then on: nothing moves away under a finger.
 */
export function VisitSources({ children }: { children: ReactNode }) {
  const [view, setView] = useState<SourceView>("access");
  const { isPending, param } = useReply(() => api.getStatisticClue({ startDate: EVER, endDate: dayjs().format("YYYY-MM-DD") }));
  const slices = sourceSlices(param)[view];

  const question = <ExplanationButton icon={image.leads.analysisIconQuestion} title={title} paragraphs={[meaning]} />;
  return (
    <>
      <AnalysisBlockItem title={title} titleRight={question}>
        <div className={styles.body}>
          <LineTab options={views} value={view} onChange={({ value }) => setView(value)} />
          <Chart.Pie data={slices} showSum={!isPending} sumText={captions[view]} />
          <ul className={styles.legend}>
            {slices.map(({ name, value, color }, index) => (
              <li key={index}>
                <i style={{ background: color }} />
                <span>{name}</span>
                {value}
              </li>
            ))}
          </ul>
        </div>
      </AnalysisBlockItem>
      <div hidden={isPending}>{children}</div>
    </>
  );
}
