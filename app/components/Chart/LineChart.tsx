import { scaleLinear } from "d3-scale";
import { memo, useState } from "react";
import { Axis } from "./Axis";
import { describeLines } from "./describeLines";
import { DetailBoard } from "./DetailBoard";
import { valueOrZero, timeScale, valueDomain, type LineChartPoint, type LineMap } from "./lineScales";
import { Marker } from "./Marker";
import { Series } from "./Series";
import type { TimeAxis } from "./timeLabels";
import styles from "./Chart.module.css";

export interface LineChartProps {
  width?: number;
  /** Height of the area in which values are drawn. The space above it, up to `outerHeight`, is for the detail board. */
  height?: number;
  outerHeight?: number;
  /** Sorted by time. */
  data?: readonly LineChartPoint[];
  lineMap?: LineMap;
  /** The times labelled on the time axis, in milliseconds. The first and the last one are its ends. */
  ticks?: readonly number[];
  xtype?: TimeAxis;
  isOneDay?: boolean;
  yunit?: string;
  /** Converts a value before it is plotted. */
  yfilter?: (value: number) => number;
  /** Formats a value for the detail board. */
  detailFmtFn?: (value: number) => string | number;
}

const latest = (data: readonly LineChartPoint[]) => data.toSorted((one, other) => one.time - other.time).at(-1);

function Lines(props: LineChartProps) {
  const { width = 325, height = 160, outerHeight = 247, data = [], lineMap = {}, ticks = [], xtype = "day", yfilter, detailFmtFn } = props;
  const [selected, setSelected] = useState(() => latest(data));
  const [previousData, setPreviousData] = useState(() => JSON.stringify(data));
  const currentData = JSON.stringify(data);
  if (currentData !== previousData) {
    setPreviousData(currentData);
    setSelected(latest(data));
  }

  const plotted = (point: LineChartPoint, key: string) => (yfilter ? yfilter(valueOrZero(point, key)) : valueOrZero(point, key));
  const domain = valueDomain(data.flatMap((point) => Object.keys(lineMap).map((key) => plotted(point, key))));
  const scaleX = timeScale(ticks, data, width);
  const scaleY = scaleLinear(domain, [0, height]);
  const x = (point: LineChartPoint) => scaleX(point.time);
  const y = (point: LineChartPoint, key: string) => outerHeight - scaleY(plotted(point, key));
  const format = detailFmtFn ?? String;
  return (
    <Axis
      {...props}
      outerHeight={outerHeight}
      scaleX={() => scaleX}
      scaleY={() => scaleY}
      domainY={() => domain}
      handleTouchEnd={setSelected}
    >
      <svg className={styles.lines} width={width} height={outerHeight} role="img" aria-label={describeLines(data, lineMap, xtype, format)}>
        <Series data={data} lineMap={lineMap} x={x} y={y} width={width} height={outerHeight} floor={outerHeight - scaleY(0)} />
        {selected && (
          <Marker
            point={selected}
            lineMap={lineMap}
            x={x(selected)}
            y={y}
            height={outerHeight}
            isShown={(key) => plotted(selected, key) !== 0}
          />
        )}
      </svg>
      {selected && <DetailBoard point={selected} lineMap={lineMap} xtype={xtype} format={format} x={x(selected)} width={width} />}
    </Axis>
  );
}

/** The chart is rendered again only if these properties change, because it may have many points. */
const content = ({ width, data, ticks, lineMap, yunit }: LineChartProps) => JSON.stringify([width, data, ticks, lineMap, yunit]);

export const LineChart = memo(Lines, (before, now) => content(before) === content(now));
