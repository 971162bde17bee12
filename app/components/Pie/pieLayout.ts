import { arc, pie } from "d3-shape";
import { spreadLabels } from "../Chart/spreadLabels";
import { textWidth } from "../Chart/textWidth";
import { PieTheme } from "./PieTheme";

export interface PieSlice {
  /** The percentage, which is also the label. */
  number: number;
  name?: string;
  color?: string;
}

/** The angles are in radians, clockwise from the top. */
export interface SliceShape {
  startAngle: number;
  endAngle: number;
  padAngle: number;
  innerRadius: number;
  outerRadius: number;
}

export interface PlacedSlice extends SliceShape {
  index: number;
  text: string;
  color: string;
}

/** The additional radius of the highlighted slice. */
const HIGHLIGHT = 10;
const LABEL_SIZE = 13;

const outline = arc<SliceShape>().cornerRadius(4);
export const outlineOf = (shape: SliceShape) => outline(shape) ?? "";

export function placeSlices(data: readonly PieSlice[], radius: number, innerRadius: number, highlighted: number): PlacedSlice[] {
  const { colors } = PieTheme;
  const layout = pie<PieSlice>()
    .value(({ number }) => number)
    .padAngle(0.05);
  return layout([...data]).map(({ startAngle, endAngle, padAngle }, index) => {
    const { number, color = colors[index % colors.length]! } = data[index]!;
    const outerRadius = index === highlighted ? radius + HIGHLIGHT : radius;
    return { index, text: `${number}%`, color, startAngle, endAngle, padAngle, innerRadius, outerRadius };
  });
}

/** The space between a label and the edges of its slice. */
const MARGIN = 3;

/**
 * Returns the place for the label within its slice: in the middle, or further out, where the slice is wider. Returns
 * undefined if the slice is too narrow.
 */
export function placeInside(slice: PlacedSlice): [x: number, y: number] | undefined {
  const { text, startAngle, endAngle, innerRadius, outerRadius } = slice;
  const angle = (startAngle + endAngle) / 2;
  const [halfWidth, halfHeight] = [textWidth(text, LABEL_SIZE) / 2, LABEL_SIZE * 0.4];
  const isInside = (x: number, y: number) => {
    const angleFromMiddle = Math.abs(Math.atan2(x * Math.cos(angle) + y * Math.sin(angle), x * Math.sin(angle) - y * Math.cos(angle)));
    const toEdge = Math.min((endAngle - startAngle) / 2 - angleFromMiddle, Math.PI / 2);
    return Math.hypot(x, y) * Math.sin(toEdge) > MARGIN;
  };
  const places = [(innerRadius + outerRadius) / 2, outerRadius - 1.5 * LABEL_SIZE].map((radius): [number, number] => [
    radius * Math.sin(angle),
    -radius * Math.cos(angle),
  ]);
  return places.find(([x, y]) => [-halfWidth, halfWidth].every((dx) => [-halfHeight, halfHeight].every((dy) => isInside(x + dx, y + dy))));
}

/** Places the labels of narrow slices beside the pie. `tip` is the point of the slice that the label's line leads to. */
export function outerLabels(slices: readonly PlacedSlice[], radius: number, height: number) {
  const edge = radius + HIGHLIGHT + LABEL_SIZE / 2;
  const placed = slices.map((slice) => {
    const angle = (slice.startAngle + slice.endAngle) / 2;
    const [x, y] = [Math.sin(angle), -Math.cos(angle)];
    return { slice, tip: [x * slice.outerRadius, y * slice.outerRadius] as const, side: x < 0 ? -1 : 1, y: y * edge };
  });
  return [-1, 1].flatMap((side) => {
    const labels = spreadLabels(
      placed.filter((label) => label.side === side),
      LABEL_SIZE + 1,
      (height - LABEL_SIZE) / 2,
    );
    return labels.map((label) => ({ ...label, x: side * (Math.sqrt(Math.max(0, edge ** 2 - label.y ** 2)) + LABEL_SIZE / 2) }));
  });
}
