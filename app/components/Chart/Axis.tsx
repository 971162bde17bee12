/*
 * Draws the value lines with their labels on the left and the time labels below, and lays the
 * children over the plot area between them. The scales and the domain arrive as functions and are
 * called while rendering. When a pointer is lifted over the plot, its position is matched to the
 * nearest data point, which goes to handleTouchEnd.
 */
import type { PointerEvent, ReactNode } from "react";
import { compact } from "@/common/compact";
import { screenUtil } from "@/common/screenUtil";
import { ticksOfDomain, type LineChartPoint, type Scale } from "./lineScales";
import { nearestPoint, type PlacedPoint } from "./nearestPoint";
import { timeLabels, type TimeAxis } from "./timeLabels";
import { tickLabels } from "./valueTicks";
import styles from "./Chart.module.css";

export interface AxisProps {
  width?: number;
  /** Height of the area in which values are drawn. The space above it, up to `outerHeight`, is for the detail board. */
  height?: number;
  outerHeight?: number;
  data?: readonly LineChartPoint[];
  xtype?: TimeAxis;
  /** Labels midnight at the end of an hour axis as 24:00. */
  isOneDay?: boolean;
  /**
   * Times to mark on the horizontal axis. The value ticks are derived from domainY instead.
   */
  ticks?: readonly number[];
  yunit?: string;
  scaleX: () => Scale;
  scaleY: () => Scale;
  domainY: () => [number, number];
  handleTouchEnd: (point?: PlacedPoint) => void;
  children?: ReactNode;
}

const labelsWidth = () => screenUtil.autoWidth(44);
const TIMES_HEIGHT = 30;

/** The axes of a line chart. The children are drawn in the plot between them. */
export function Axis(props: AxisProps) {
  // Without outerHeight there is no extra space above the values.
  const { width = 325, height = 160, outerHeight = height, data = [], scaleX, handleTouchEnd, yunit, children } = props;
  const liftFinger = ({ clientX, currentTarget }: PointerEvent) => {
    // With fewer than two points, lifting the finger reports nothing.
    if (data.length < 2) return;
    // clientX is relative to the window, so the plot's left edge is subtracted. A pointer at 150
    // over a plot starting at 60 gives 90, which is comparable to the px values from scaleX.
    const x = clientX - currentTarget.getBoundingClientRect().left;
    const scale = scaleX();
    handleTouchEnd(
      nearestPoint(
        data.map((point) => ({ ...point, px: scale(point.time) })),
        x,
      ),
    );
  };
  // The labels take their own column left of the plot, so the whole is wider than width by that
  // column.
  return (
    <div className={styles.lineChart} style={{ width: width + labelsWidth() }}>
      <svg className={styles.frame} width={width + labelsWidth()} height={outerHeight + TIMES_HEIGHT} aria-hidden>
        <ValueTicks {...props} width={width} outerHeight={outerHeight} />
        <TimeTicks {...props} outerHeight={outerHeight} />
      </svg>
      <div className={styles.plot} style={{ width, height: outerHeight }} onPointerUp={liftFinger}>
        {children}
      </div>
      {yunit && (
        <span className={styles.unit} style={{ left: labelsWidth() / 2, top: screenUtil.autoWidth(54) }} aria-hidden>
          单位:{yunit}
        </span>
      )}
    </div>
  );
}

function ValueTicks({ scaleY, domainY, width, outerHeight }: AxisProps & { width: number; outerHeight: number }) {
  const ticks = ticksOfDomain(domainY());
  const labels = tickLabels(ticks);
  const scale = scaleY();
  const left = labelsWidth();
  return ticks.map((tick, index) => {
    // SVG coordinates grow downwards, while scaleY measures from the bottom. With an outerHeight
    // of 200, a tick scaled to 160 is drawn at 40, and one scaled to 0 at the lower edge.
    const y = outerHeight - scale(tick);
    return (
      <g key={tick}>
        <text x={left - 4} y={y} textAnchor="end" dominantBaseline="central">
          {labels[index]}
        </text>
        <line x1={left} x2={left + width} y1={y} y2={y} strokeWidth={compact.common.border} />
      </g>
    );
  });
}

function TimeTicks({ ticks = [], xtype = "day", isOneDay = false, scaleX, outerHeight }: AxisProps & { outerHeight: number }) {
  const scale = scaleX();
  // Moves the origin to the lower left corner of the plot, so that x comes straight from the
  // scale. The marks are 4 high and the texts start at 9, below them.
  return (
    <g transform={`translate(${labelsWidth()} ${outerHeight})`}>
      {ticks.map((time, index) => (
        <line key={index} x1={scale(time)} x2={scale(time)} y2={4} strokeWidth={compact.common.border} />
      ))}
      {timeLabels(ticks, scale, xtype, isOneDay).map(({ x, text, anchor }, index) => (
        <text key={index} x={x} y={9} textAnchor={anchor} dominantBaseline="hanging">
          {text}
        </text>
      ))}
    </g>
  );
}
