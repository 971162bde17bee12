import { compact } from "@/common/compact";
import type { LineChartPoint, LineMap } from "./lineScales";

interface MarkerProps {
  point: LineChartPoint;
  lineMap: LineMap;
  x: number;
  y: (point: LineChartPoint, key: string) => number;
  height: number;
  isShown: (key: string) => boolean;
}

/** A vertical line through the selected point, with a circle on each series for which `isShown` returns true. */
export function Marker({ point, lineMap, x, y, height, isShown }: MarkerProps) {
  const series = Object.entries(lineMap).filter(([key]) => isShown(key));
  return (
    <>
      <line x1={x} x2={x} y2={height} strokeWidth={compact.common.border} />
      {series.map(([key, { color }]) => (
        <circle key={key} cx={x} cy={y(point, key)} r={3.5} fill="#fff" stroke={color} />
      ))}
    </>
  );
}
