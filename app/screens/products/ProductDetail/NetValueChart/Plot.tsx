/*
 * Draws a scaled curve and, under a finger, the value of the nearest day. Only the horizontal
 * position of the touch is stored; the point to show is worked out from it at each rendering, so
 * it fits whichever curve is there. Without a curve, the grid and neutral labels remain.
 */
import { line } from "d3-shape";
import { type PointerEvent, useRef, useState } from "react";
import { type Curve, type CurvePoint, HEIGHT, pointAt } from "./curve";
import styles from "./NetValueChart.module.css";

interface Props {
  /** Missing while no values have loaded. */
  curve?: Curve;
  width: number;
  /** True if touching the curve shows the value of a day. */
  isReadable: boolean;
}

const GRID = [4, 45, 86, 127, 168];
/**
 * The same margins as in `curveOf`, so the grid lines are as wide as the curve can be.
 */
const [LEFT, TOP] = [5, 2];
/**
 * What `curveOf` returns for a single 0.
 */
const noLabels = ["0.1000", "0.0500", "0.0000", "-0.0500", "-0.1000"];

const draw = line<CurvePoint>(
  ({ x }) => x,
  ({ y }) => y,
);

export function Plot({ curve, width, isReadable }: Props) {
  const { points = [], valueLabels = noLabels, zero } = curve ?? {};
  const plot = useRef<SVGSVGElement>(null);
  const [touched, setTouched] = useState<number>();
  // Measured from the svg, not from the element that takes the touches. Left of the svg it is
  // negative, for which `pointAt` returns the first point.
  const updateTouch = ({ clientX }: PointerEvent) => setTouched(clientX - plot.current!.getBoundingClientRect().left);
  // The capture keeps the moves coming when the finger leaves the plot. Losing it, on release or
  // cancellation, ends the touch.
  const press = (event: PointerEvent) => {
    event.currentTarget.setPointerCapture(event.pointerId);
    updateTouch(event);
  };
  // A single value shows without a touch.
  const x = points.length === 1 ? 0 : touched;
  // `touched` survives a loading phase, so a finger that stays down reads the new curve once it is
  // there.
  const read = isReadable && x !== undefined ? pointAt(points, x) : undefined;
  // d3 returns null if there are no points. The path is also the element's key, so a different
  // curve mounts a new element.
  const path = draw(points) ?? "";
  return (
    <div
      className={styles.plot}
      onPointerDown={press}
      onPointerMove={touched === undefined ? undefined : updateTouch}
      onLostPointerCapture={() => setTouched(undefined)}
    >
      <div className={styles.values}>
        {valueLabels.map((label, index) => (
          <span key={index}>{label}</span>
        ))}
      </div>
      <svg ref={plot} width={width} height={HEIGHT} role="img" aria-label={describe(points)}>
        {GRID.map((y) => (
          <line key={y} className={styles.grid} x1={LEFT} x2={width - LEFT} y1={y} y2={y} />
        ))}
        <path key={path} className={styles.line} d={path} style={{ transformOrigin: `0 ${zero}px` }} />
        {read && <line className={styles.guide} x1={read.x} x2={read.x} y1={TOP} y2={HEIGHT - TOP} />}
        {read && <circle className={styles.dot} cx={read.x} cy={read.y} r={4} />}
      </svg>
      {read && (
        <output className={styles.reading}>
          {read.date}
          <span>
            净值: <b>{read.netValueStr || "0.0000"}</b>
          </span>
        </output>
      )}
    </div>
  );
}

function describe(points: readonly CurvePoint[]): string {
  const [first, last] = [points[0], points.at(-1)];
  return first && last ? `${first.date}净值${first.netValueStr}，${last.date}净值${last.netValueStr}` : "暂无数据";
}
