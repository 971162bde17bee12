import { useEffect, useEffectEvent, useState } from "react";
import { AnalysisBlockItem, Chart, LineTab } from "@/cards/cardLibrary";
import { theme } from "@/common/theme";
import { getRPX } from "@/components/designSize";
import { periodUntilToday, type Period } from "./period";
import { PeriodButton, type PeriodButtonHost } from "./PeriodButton";
import { useCurves, type Series } from "./useCurves";
import styles from "./MarketingAnalysis.module.css";

interface Props {
  title: string;
  /** One is shown at a time. */
  series: readonly [Series, ...Series[]];
  host: PeriodButtonHost;
}

const size = { width: getRPX(325), height: getRPX(160), outerHeight: getRPX(247) };

/** How something went day by day, over a period of the block's own. */
export function TrendBlock({ title, series, host }: Props) {
  const [period, setPeriod] = useState(() => periodUntilToday("week"));
  const [shown, setShown] = useState(series[0]);
  const { curveOf, load } = useCurves(period);
  const begin = useEffectEvent(() => load(shown, period));
  useEffect(() => void begin(), []);

  const choosePeriod = (chosen: Period) => {
    setPeriod(chosen);
    void load(shown, chosen);
  };
  const chooseSeries = (index: number) => {
    const chosen = series[index]!;
    setShown(chosen);
    void load(chosen, period);
  };
  const { points, ticks } = curveOf(shown);
  const lineMap = { value: { color: theme.color.main, name: shown.name } };
  return (
    <AnalysisBlockItem title={title} titleRight={<PeriodButton period={period} onChange={choosePeriod} host={host} />}>
      <div className={styles.body}>
        {series.length > 1 && (
          <LineTab
            options={series.map(({ name }, value) => ({ value, text: name }))}
            value={0}
            onChange={({ value }) => chooseSeries(value)}
          />
        )}
        <div className={styles.curve}>
          <Chart.LineChart {...size} data={points} ticks={ticks} yunit={shown.unit} lineMap={lineMap} />
        </div>
      </div>
    </AnalysisBlockItem>
  );
}
