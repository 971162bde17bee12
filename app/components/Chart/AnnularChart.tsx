import { type ChartSlice, Donut, type DonutArc, donutArcs, type DonutProps } from "./Donut";
import { placeLeaderLines } from "./placeLeaderLines";
import { shorten, textWidth } from "./textWidth";
import { wholePercent } from "./wholePercent";
import styles from "./Chart.module.css";

const [FONT_SIZE, MIN_FONT_SIZE] = [14, 9];
const LABEL_HEIGHT = 42;
/** Distance between the labels and the edges of the drawing. */
const EDGE = 14;

const describe = ({ des, value }: ChartSlice) => des ?? wholePercent(value);

/** Returns the font size of the labels. It is reduced if they would overlap the ring. */
function fitFontSize(slices: ChartSlice[], room: number): number {
  const widest = Math.max(1, ...slices.map((slice) => textWidth(describe(slice), FONT_SIZE)));
  return Math.max(MIN_FONT_SIZE, Math.min(FONT_SIZE, (FONT_SIZE * room) / widest));
}

/** A ring chart. Its slices keep the order of `data`, and each has a line to a two-line label at the edge. */
export function AnnularChart(props: Omit<DonutProps, "keepsOrder">) {
  const { data = [], outerRadius = 80, width = 0, height = 0, emptyColor = "#E8E8E8" } = props;
  const donut = { ...props, keepsOrder: true };
  const shown = data.filter(({ value }) => value > 0);
  const arcs = shown.length > 0 ? donutArcs(donut).filter(({ value }) => value > 0) : [];
  const lines = placeLeaderLines(arcs, { start: outerRadius + 10, bend: outerRadius + 17, labelHeight: LABEL_HEIGHT, height });

  const edge = (width || 2 * outerRadius) / 2 - EDGE;
  // In very small drawings there is no space beside the ring, so the labels may cover it.
  const room = edge > outerRadius ? edge - outerRadius : edge;
  const fontSize = fitFontSize(shown, room);
  return (
    <Donut {...donut} label={shown.map((slice) => `${slice.name}${describe(slice)}`).join("，") || "暂无数据"}>
      {lines.map((line) => line.slice.data.name && <Label key={line.slice.index} {...line} {...{ edge, room, fontSize }} />)}
      {lines.map((line) => line.slice.data.color !== emptyColor && <LeaderLine key={line.slice.index} {...line} edge={edge} />)}
    </Donut>
  );
}

interface Line {
  slice: DonutArc;
  start: { x: number; y: number };
  /** Position of the bend in the line. */
  x: number;
  y: number;
  side: number;
  edge: number;
}

function Label({ slice, y, side, edge, room, fontSize }: Line & { room: number; fontSize: number }) {
  const place = { x: side * edge, fontSize, textAnchor: side > 0 ? "end" : "start", dominantBaseline: "central" } as const;
  return (
    <g className={styles.sliceLabel}>
      <text {...place} y={y - 11}>
        {shorten(slice.data.name, room, fontSize)}
      </text>
      <text {...place} y={y + 11}>
        {describe(slice.data)}
      </text>
    </g>
  );
}

function LeaderLine({ slice, start, x, y, side, edge }: Line) {
  // If a label was moved, its line runs beside the ring, so that it doesn't cross the other lines.
  const bend = side * Math.max(Math.abs(x), Math.abs(start.x) + 7);
  return (
    <g fill="none" stroke={slice.data.color}>
      <polyline points={`${start.x},${start.y} ${bend},${y} ${side * edge},${y}`} />
      <circle cx={start.x} cy={start.y} r={2} fill={slice.data.color} stroke="none" />
    </g>
  );
}
