import { bends } from "./bends";
import { type ChartSlice, Donut, donutArcs, type DonutProps } from "./Donut";
import { shorten, textWidth } from "./textWidth";
import { wholePercent } from "./wholePercent";
import styles from "./Chart.module.css";

const [FONT_SIZE, SMALLEST] = [14, 10];
const LABEL_HEIGHT = 40;
/** Between the labels and the edges of the drawing. */
const EDGE = 14;

const describe = ({ des, value }: ChartSlice) => des ?? wholePercent(value);

/** Labels get smaller rather than lie on the ring, and are cut where even that isn't enough. */
function fitLabels(texts: string[], room: number) {
  const widest = Math.max(1, ...texts.map((text) => textWidth(text, FONT_SIZE)));
  const fontSize = Math.max(SMALLEST, Math.min(FONT_SIZE, (FONT_SIZE * room) / widest));
  return { fontSize, fit: (text: string) => shorten(text, Math.max(room, 0), fontSize) };
}

/** A ring whose slices keep their order, each with a line to a label of two lines at the edge. */
export function AnnularChart(props: Omit<DonutProps, "keepsOrder">) {
  const { data = [], outerRadius = 80, width = 0, height = 0, emptyColor = "#E8E8E8" } = props;
  const donut = { ...props, keepsOrder: true };
  const edge = (width || 2 * outerRadius) / 2 - EDGE;
  const shown = data.filter(({ value }) => value > 0);
  const { fontSize, fit } = fitLabels(
    shown.flatMap((slice) => [slice.name, describe(slice)]),
    // Within the smallest drawing there is no room beside the ring.
    edge > outerRadius ? edge - outerRadius : edge,
  );
  const arcs = shown.length > 0 ? donutArcs(donut).filter((slice) => slice.value > 0) : [];
  const lines = bends(arcs, { start: outerRadius + 10, bend: outerRadius + 17, labelHeight: LABEL_HEIGHT, height });
  return (
    <Donut {...donut} label={shown.map((slice) => `${slice.name}${describe(slice)}`).join("，") || "暂无数据"}>
      {lines.map(({ slice, y, side }) => {
        const text = { x: side * edge, fontSize, textAnchor: side > 0 ? "end" : "start", dominantBaseline: "central" } as const;
        const { name } = slice.data;
        return (
          name && (
            <g key={slice.index} className={styles.sliceLabel}>
              <text {...text} y={y - 11}>
                {fit(name)}
              </text>
              <text {...text} y={y + 11}>
                {fit(describe(slice.data))}
              </text>
            </g>
          )
        );
      })}
      {lines.map(({ slice, start, x, y, side }) => {
        const { color } = slice.data;
        return (
          color !== emptyColor && (
            <g key={slice.index} fill="none" stroke={color}>
              <polyline points={`${start.x},${start.y} ${x},${y} ${side * edge},${y}`} />
              <circle cx={start.x} cy={start.y} r={2} fill={color} stroke="none" />
            </g>
          )
        );
      })}
    </Donut>
  );
}
