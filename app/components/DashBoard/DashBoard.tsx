import { useId } from "react";
import { theme } from "@/common/theme";
import { DashBoardArc } from "./DashBoardArc";
import { DashBoardPointer } from "./DashBoardPointer";
import { GaugeTexts, type GaugeText } from "./GaugeTexts";
import { useSweep } from "./useSweep";

export interface DashBoardProps {
  width?: number;
  /** Height of the surrounding drawing. The gauge itself is as high as it is wide. */
  height?: number;
  /** The thickness of the ring. */
  boardWidth?: number;
  innerRadius?: number;
  /** Duration of the animation from 0 to 100, in milliseconds. */
  fullDuration?: number;
  scaleScope?: { min: number; max: number };
  /** Number of labels on the scale. */
  scaleNum?: number;
  percentNum?: number;
}

/** Angles in radians, clockwise from the top. The ring is open at the bottom. */
const START = (-3 * Math.PI) / 4;
const SWEEP = (3 * Math.PI) / 2;
/** The left half extends slightly beyond the top, so that no gap shows between the halves. */
const TOP = 0.03 / (2 * Math.PI);

/** A gauge for coloured backgrounds. Must be placed in an `<svg>`. */
export function DashBoard(props: DashBoardProps) {
  const { width = 200, boardWidth = 12, innerRadius = 60, fullDuration = 2000, percentNum = 0 } = props;
  const { needle, left, right } = useSweep(Math.min(Math.max(percentNum, 0), 100), fullDuration);
  const id = useId();
  const ring = { innerRadius, boardWidth };
  return (
    <svg x={width / 2} y={width / 2} overflow="visible" role="img" aria-label={`${percentNum}%`}>
      <linearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={(2 * innerRadius) / 3} x2={0} y2={0}>
        <stop stopColor="#fff" stopOpacity={0} />
        <stop offset={1} stopColor="#fff" />
      </linearGradient>
      <DashBoardArc {...ring} startAngle={START} endAngle={START + SWEEP} fill="#6b99f8b2" />
      <GaugeTexts texts={scaleTexts(props, innerRadius - 12.5)}>
        <DashBoardPointer innerRadius={innerRadius} rotate={(needle * 270) / 100} />
      </GaugeTexts>
      <DashBoardArc {...ring} startAngle={START} endAngle={START + ((TOP - START) * left) / 50} fill={`url(#${id})`} />
      <DashBoardArc {...ring} startAngle={0} endAngle={((START + SWEEP) * right) / 50} fill="#fff" />
    </svg>
  );
}

function scaleTexts({ scaleScope = { min: 0, max: 100 }, scaleNum = 3, percentNum = 0 }: DashBoardProps, radius: number): GaugeText[] {
  const { min, max } = scaleScope;
  const steps = Math.max(1, scaleNum - 1);
  return Array.from({ length: scaleNum }, (_, index) => {
    const value = min + index * Math.trunc((max - min) / steps);
    const angle = START + (index * SWEEP) / steps;
    const fill = percentNum >= value ? "#fff" : "#ffffffb2";
    return { text: String(value), x: radius * Math.sin(angle), y: -radius * Math.cos(angle) - 5, fontSize: theme.fontSize.sub, fill };
  });
}
