import { arc, pie, type PieArcDatum } from "d3-shape";
import type { ReactNode } from "react";

export interface ChartSlice {
  name: string;
  value: number;
  color: string;
  /** In place of its percentage, where a chart has room for it. */
  des?: string;
}

export interface DonutProps {
  innerRadius?: number;
  outerRadius?: number;
  /** Between slices, in radians. */
  padAngle?: number;
  /** Where the first slice begins: in radians, clockwise from the top. */
  startAngle?: number;
  /** The slices stand as they are given, not by size. */
  keepsOrder?: boolean;
  /** Twice the outer radius when 0 or missing. */
  width?: number;
  height?: number;
  data?: readonly ChartSlice[];
  emptyColor?: string;
}

export type DonutArc = PieArcDatum<ChartSlice>;

/** The slices clockwise, the largest first unless they keep their order; a full ring where there is nothing to divide. */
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
  /** Drawn from the ring's centre. */
  children?: ReactNode;
}

/** The ring that both donuts draw. */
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
