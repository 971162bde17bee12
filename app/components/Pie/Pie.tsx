/*
 * Draws percentages as an SVG pie in which one slice has a larger radius. The index of that slice
 * is the only state. It changes through the handle, and each render derives the layout, the labels
 * and the accessible name from it and `data`. Labels that fit are drawn inside their slices, the
 * others beside the pie with a line.
 */
import { useImperativeHandle, useState, type CSSProperties, type Ref } from "react";
import { AnimatedSliceShape } from "./AnimatedSliceShape";
import { outerLabels, placeInside, placeSlices, type PieSlice } from "./pieLayout";
import styles from "./Pie.module.css";

export { PieTheme } from "./PieTheme";

export interface PieHandle {
  /** Highlights the slice at this index of `data`. */
  selectItem(index: number): void;
}

interface PieProps {
  /**
   * The numbers are needed to compute the `viewBox`, so a CSS length such as "100%" doesn't work.
   */
  style: CSSProperties & { width: number; height: number };
  radius?: number;
  innerRadius?: number;
  data?: readonly PieSlice[];
  onItemSelected?: (index: number) => void;
  ref?: Ref<PieHandle>;
}

/** A pie chart of percentages with one highlighted slice. */
export function Pie({ style, radius = 60, innerRadius = 30, data = [], onItemSelected, ref }: PieProps) {
  // The first slice is highlighted from the start, without a call of `onItemSelected`.
  const [highlighted, setHighlighted] = useState(0);
  const selectItem = (index: number) => {
    setHighlighted(index);
    onItemSelected?.(index);
  };
  // Without a dependency list, the handle is renewed after every render and so calls the current
  // `onItemSelected`.
  useImperativeHandle(ref, () => ({ selectItem }));
  // This must stay below the hooks, which have to run in every render.
  if (data.length === 0) return <div style={style} />;

  const { width, height } = style;
  // d3 arranges the slices clockwise by descending number but returns them in the order of `data`,
  // so the indexes still match.
  const slices = placeSlices(data, radius, innerRadius, highlighted);
  // Slices of 0% get no label in the drawing, but they remain in the accessible name.
  const labels = slices.filter((_, index) => data[index]!.number > 0).map((slice) => ({ slice, place: placeInside(slice) }));
  const narrow = labels.filter(({ place }) => !place).map(({ slice }) => slice);
  const label = data.map(({ name = "其余", number }) => `${name}${number}%`).join("，");
  return (
    <svg className={styles.pie} style={style} viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`} role="img" aria-label={label}>
      {slices.map((slice) => (
        <AnimatedSliceShape key={slice.index} color={slice.color} shape={slice} />
      ))}
      {labels.map(
        ({ slice, place }) =>
          place && (
            <text key={slice.index} data-rest={!data[slice.index]!.name || undefined} x={place[0]} y={place[1]} textAnchor="middle">
              {slice.text}
            </text>
          ),
      )}
      {outerLabels(narrow, radius, height).map(({ slice, tip, side, x, y }) => (
        <g key={slice.index} className={styles.outer}>
          <polyline points={`${tip.join()} ${x - side * 2},${y}`} stroke={slice.color} />
          <text x={x} y={y} textAnchor={side < 0 ? "end" : "start"}>
            {slice.text}
          </text>
        </g>
      ))}
    </svg>
  );
}
