import dayjs from "dayjs";
import { useEffect, useState } from "react";
import { AnalysisBlockItem, Chart, LineTab } from "@/cards/cardLibrary";
import { api, image } from "@/common";
import { ExplanationButton } from "@/uiKit";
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

/** What people looked at, of all that the adviser has ever shared. */
export function VisitSources() {
  const [view, setView] = useState<SourceView>("access");
  const [slices, setSlices] = useState(() => sourceSlices([]));
  useEffect(() => {
    void api.getStatisticClue({ startDate: EVER, endDate: dayjs().format("YYYY-MM-DD") }).then(({ success, param }) => {
      if (success && param) setSlices(sourceSlices(param));
    });
  }, []);

  const question = <ExplanationButton icon={image.leads.analysisIconQuestion} title={title} paragraphs={[meaning]} />;
  return (
    <AnalysisBlockItem title={title} titleRight={question}>
      <div className={styles.body}>
        <LineTab options={views} value={view} onChange={({ value }) => setView(value)} />
        <Chart.Pie data={slices[view]} sumText={captions[view]} />
        <ul className={styles.legend}>
          {slices[view].map(({ name, value, color }, index) => (
            <li key={index}>
              <i style={{ background: color }} />
              <span>{name}</span>
              {value}
            </li>
          ))}
        </ul>
      </div>
    </AnalysisBlockItem>
  );
}
