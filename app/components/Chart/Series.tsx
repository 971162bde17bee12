/*
 * Draws each series as a line over a pale area, using the coordinate functions that the caller
 * passes in.
 */
import { area, line } from "d3-shape";
import { compact } from "@/common/compact";
import type { LineChartPoint, LineMap } from "./lineScales";

interface SeriesProps {
  data: readonly LineChartPoint[];
  lineMap: LineMap;
  x: (point: LineChartPoint) => number;
  y: (point: LineChartPoint, key: string) => number;
  width: number;
  height: number;
  /** The y coordinate of the value 0. */
  floor: number;
}

/** The lines with their filled areas. Parts outside the time axis are cut off. */
export function Series({ data, lineMap, x, y, width, height, floor }: SeriesProps) {
  // An inner SVG clips its content by default, which cuts off points outside the time axis. The
  // extra pixel keeps a line along the bottom edge from losing half its stroke.
  return (
    <svg width={width} height={height + 1}>
      {Object.entries(lineMap).map(([key, { color }]) => {
        // The area lies between this edge and `floor`, so negative values are filled from the zero
        // line downwards.
        const top = (point: LineChartPoint) => y(point, key);
        return (
          <g key={key}>
            <path d={area(x, floor, top)([...data]) ?? undefined} fill={color} opacity={0.1} />
            <path
              d={line(x, top)([...data]) ?? undefined}
              fill="none"
              stroke={color}
              strokeWidth={compact.common.border}
              strokeLinejoin="round"
            />
          </g>
        );
      })}
    </svg>
  );
}
