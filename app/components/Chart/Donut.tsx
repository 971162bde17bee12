import { arc, pie, type PieArcDatum } from "d3-shape";
import type { ReactNode } from "react";

export interface ChartSlice {
  name: string;
  value: number;
  color: string;
  /** Shown instead of the percentage. Only `AnnularChart` uses it. */
  des?: string;
}

export interface DonutProps {
  innerRadius?: number;
  outerRadius?: number;
  /** Gap between slices, in radians. */
  padAngle?: number;
  /** Start of the first slice, in radians clockwise from the top. */
  startAngle?: number;
  /** Keeps the slices in the order of `data` instead of sorting them by size. */
  keepsOrder?: boolean;
  /** Width and height default to twice the outer radius, also if they are 0. */
  width?: number;
  height?: number;
  data?: readonly ChartSlice[];
  emptyColor?: string;
}

export type DonutArc = PieArcDatum<ChartSlice>;

/** Returns the slices clockwise, the largest first unless `keepsOrder` is set. If no value is positive, returns one full ring. */
export function donutArcs({ data = [], emptyColor = "#E8E8E8", padAngle = 0, startAngle = 0, keepsOrder }: DonutProps): DonutArc[] {
  const isEmpty = !data.some(({ value }) => value > 0);
  const slices = isEmpty ? [{ name: "", value: 100, color: emptyColor }] : [...data];
  return pie<ChartSlice>()
    .value(({ value }) => value)
    .padAngle(padAngle)
    .startAngle(startAngle)
    .endAngle(startAngle + 2 * Math.PI)
    .sortValues(keepsOrder ? null : (one, other) => other - one)(slices);
}

interface RingProps extends DonutProps {
  label: string;
  /** SVG elements drawn over the ring. Their origin is its centre. */
  children?: ReactNode;
}

/** The ring that `AnnularChart`, `Pie` and `PieLabels` have in common. */
export function Donut({ innerRadius = 60, outerRadius = 80, width = 0, height = 0, label, children, ...rest }: RingProps) {
  const size = { width: width || 2 * outerRadius, height: height || 2 * outerRadius };
  const outline = arc<DonutArc>().innerRadius(innerRadius).outerRadius(outerRadius);
  return (
    <svg
      {...size}
      viewBox={`${-size.width / 2} ${-size.height / 2} ${size.width} ${size.height}`}
      overflow="visible"
      role="img"
      aria-label={label}
    >
      {donutArcs(rest).map((slice) => (
        <path key={slice.index} d={outline(slice) ?? undefined} fill={slice.data.color} />
      ))}
      {children}
    </svg>
  );
}
