/*
 * Draws a bar chart as an SVG with labelled axes. `Bar` decides which items to show, merges the
 * given sizes over the defaults and has `barLayout` turn both into ticks and scales, from which
 * `Bars` draws. The group's origin is where the axes meet, and the layout's y points up while
 * SVG's points down, so heights from the layout are negated here.
 */
import { useState } from "react";
import { compact } from "@/common/compact";
import { screenUtil } from "@/common/screenUtil";
import { display } from "@/native/display";
import { barLayout, LABEL_ANGLE, LABEL_GAP, LABEL_SIZE, type BarChartItem, type BarSizes } from "./barLayout";
import { tickLabels } from "./valueTicks";
import styles from "./Chart.module.css";

const { autoWidth } = screenUtil;

/**
 * A function, so that each render reads the current `display.width`, for example after the phone
 * is turned.
 */
const defaultSizes = (): BarSizes => ({
  itemWidth: autoWidth(20),
  yTicksWidth: autoWidth(43),
  xTicksWidth: autoWidth(58),
  width: display.width,
  height: autoWidth(228),
  paddingTop: autoWidth(27),
  paddingRight: autoWidth(2),
  yticksNum: 4,
});

/** A bar chart. If `data` becomes empty during a reload, the previous bars stay. */
export function Bar({ data = [], ...given }: Partial<BarSizes> & { data?: readonly BarChartItem[] }) {
  const [shown, setShown] = useState(data);
  // Setting state during rendering makes React render again at once, now with `data` equal to
  // `shown`, so this doesn't loop. The length check also covers an omitted `data`, whose default
  // is a new array on each render.
  if (data !== shown && data.length > 0) setShown(data);

  // A size passed as `undefined` would still replace its default.
  const sizes = { ...defaultSizes(), ...given };
  const { width, height, yTicksWidth, xTicksWidth } = sizes;
  const layout = barLayout(shown, sizes);
  const label = shown.map(({ text = "", value = 0 }) => `${text}${value}`).join("，") || "暂无数据";
  return (
    <svg className={styles.bars} width={width} height={height} role="img" aria-label={label}>
      <g transform={`translate(${yTicksWidth} ${height - xTicksWidth})`} strokeWidth={compact.common.border}>
        <line x2={layout.length} y1={-layout.scaleY(0)} y2={-layout.scaleY(0)} />
        <line y2={-layout.axisHeight} />
        {shown.length > 0 && <Bars data={shown} layout={layout} />}
      </g>
    </svg>
  );
}

function Bars({ data, layout }: { data: readonly BarChartItem[]; layout: ReturnType<typeof barLayout> }) {
  const { labels, ticks, barWidth, scaleX, scaleY } = layout;
  const texts = tickLabels(ticks);
  // A bar lies between its value and the zero line, and `y` is its upper end. With ticks from -30
  // to 30, the value -30 starts at the zero line and hangs down by half the axis height.
  return (
    <>
      {data.map(({ key, value = 0 }) => (
        <rect
          key={key}
          x={scaleX(key) - barWidth / 2}
          width={barWidth}
          y={-scaleY(Math.max(value, 0))}
          height={Math.abs(scaleY(value) - scaleY(0))}
        />
      ))}
      {labels.map(({ key, text }) => (
        <text
          key={key}
          fontSize={LABEL_SIZE}
          dominantBaseline="central"
          transform={`translate(${scaleX(key)} ${LABEL_GAP}) rotate(${LABEL_ANGLE})`}
        >
          {text}
        </text>
      ))}
      {ticks.map((tick, index) => (
        <text key={tick} x={-5} y={-scaleY(tick)} fontSize={10} textAnchor="end" dominantBaseline="central">
          {texts[index]}
        </text>
      ))}
    </>
  );
}
