/*
 * Shows one curve at a time, with a period button in the title and tabs if there are several
 * series. `useCurves` holds the period, the selected series and the loaded points; the button and
 * the tabs merely call its functions. Points and ticks reach the chart from the same curve object,
 * so they belong to the same period.
 */
import { AnalysisBlockItem, Chart, LineTab } from "@/cards/cardLibrary";
import { screenUtil } from "@/common/screenUtil";
import { theme } from "@/common/theme";
import { PeriodButton, type PeriodButtonHost } from "./PeriodButton";
import { useCurves, type Series } from "./useCurves";
import styles from "./MarketingAnalysis.module.css";

interface Props {
  title: string;
  /** The curves to choose from. Only one is shown at a time. */
  series: readonly [Series, ...Series[]];
  host: PeriodButtonHost;
}

const { autoWidth } = screenUtil;
/**
 * A function, so the sizes are computed on each render and not once when the module loads.
 */
const chartSize = () => ({ width: autoWidth(325), height: autoWidth(160), outerHeight: autoWidth(247) });

/** A curve with a value for each day. Each block has its own period. */
export function TrendBlock({ title, series: all, host }: Props) {
  // `chooseSeries` expects an index into `all`, which is why the tabs use the index as their
  // value.
  const { period, series, curve, choosePeriod, chooseSeries } = useCurves(all);
  const lineMap = { value: { color: theme.color.main, name: series.name } };
  return (
    <AnalysisBlockItem title={title} titleRight={<PeriodButton period={period} onChange={choosePeriod} host={host} />}>
      <div className={styles.body}>
        {all.length > 1 && (
          <LineTab
            options={all.map(({ name }, value) => ({ value, text: name }))}
            value={0}
            onChange={({ value }) => chooseSeries(value)}
          />
        )}
        <div className={styles.curve}>
          <Chart.LineChart {...chartSize()} data={curve.points} ticks={curve.ticks} yunit={series.unit} lineMap={lineMap} />
        </div>
      </div>
    </AnalysisBlockItem>
  );
}
