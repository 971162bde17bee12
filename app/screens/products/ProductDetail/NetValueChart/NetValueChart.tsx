/*
 * Connects the loading of net values with their drawing: the chosen period decides what is
 * requested, and the values that come back are scaled to the display and handed to the plot. While
 * another period loads, the old curve stays in sight but can't be read. After a failure there are
 * no values, and a button appears that chooses the same period again.
 */
import { BaseTouchable } from "@/components/baseControls";
import { display } from "@/native/display";
import type { Id } from "@/net/records/Id";
import { curveOf } from "./curve";
import { Plot } from "./Plot";
import { useNetValues } from "./useNetValues";
import styles from "./NetValueChart.module.css";

interface Props {
  param: { productId: Id };
}

/** The width of the value labels and of the margins on both sides. */
const BESIDE_PLOT = 35 + 2 * 12;

/** The curve of a fund's net values. Touching it shows the value of a day. */
export function NetValueChart({ param }: Props) {
  // Periods are compared by identity, both here and in `choose`, so a copy of one would not be
  // recognised.
  const { periods, period, choose, netValues, isLoading } = useNetValues(param.productId);
  // A display 375 wide leaves 375 - 59 = 316 pixels. The curve must be scaled to the width it is
  // drawn in.
  const width = display.width - BESIDE_PLOT;
  return (
    <section className={styles.chart}>
      <h2>净值走势</h2>
      <div className={styles.body}>
        <Plot curve={netValues && curveOf(netValues, width)} width={width} isReadable={!isLoading} />
        <div className={styles.dates} style={{ width }}>
          {period.dateLabels.map((date) => (
            <span key={date}>{date}</span>
          ))}
        </div>
        {isLoading && <output className={styles.message}>数据加载中...</output>}
        {!isLoading && !netValues && (
          <BaseTouchable className={styles.message} onPress={() => choose(period)}>
            净值加载失败，点击重试
          </BaseTouchable>
        )}
      </div>
      <div className={styles.periods}>
        {periods.map((one) => (
          <BaseTouchable key={one.name} aria-pressed={one === period} debounceMillisecond={0} onPress={() => choose(one)}>
            {one.name}
          </BaseTouchable>
        ))}
      </div>
    </section>
  );
}
