import { arc } from "d3-shape";
import { Donut, donutArcs, type DonutArc, type DonutProps } from "./Donut";
import { spread } from "./spread";
import { shorten, textWidth } from "./textWidth";
import { wholePercent } from "./wholePercent";
import styles from "./Chart.module.css";

const FONT_SIZE = 11;
/** Two lines of text. */
const LABEL_HEIGHT = 27;

/** How far out of its bend a leader line leads to the label, and how far at least when the name needs the room. */
const REACH = 25;
const SHORT_REACH = 9;
const EDGE = 3;

function centroid(slice: DonutArc, radius: number) {
  const [x, y] = arc<DonutArc>().innerRadius(radius).outerRadius(radius).centroid(slice);
  // The lowest point counts as left; rounding puts it a hair to the right.
  return { x, y, side: x > 0.001 ? 1 : -1 };
}

/** Every slice with the bend of its leader line, at a height where the labels of one side don't touch. */
function bends(donut: DonutProps & { outerRadius: number }) {
  const radius = donut.outerRadius + 25;
  const limit = donut.height ? (donut.height - LABEL_HEIGHT) / 2 : radius;
  const placed = donutArcs(donut).map((slice) => ({ slice, start: centroid(slice, donut.outerRadius + 5), ...centroid(slice, radius) }));
  return [-1, 1].flatMap((side) => {
    const labels = spread(
      placed.filter((label) => label.side === side),
      LABEL_HEIGHT,
      limit,
    );
    return labels.map((label) => ({ ...label, x: side * Math.sqrt(Math.max(0, radius ** 2 - label.y ** 2)) }));
  });
}

/** The name, or what fits of it between the bend and the edge, and how far out it stands. */
function fitName(name: string, bend: number, width?: number) {
  if (!width) return { name, reach: REACH };
  const room = width / 2 - Math.abs(bend) - EDGE;
  const reach = Math.min(REACH, Math.max(SHORT_REACH, room - textWidth(name, FONT_SIZE)));
  return { name: shorten(name, room - reach, FONT_SIZE), reach };
}

export function PieLabels(donut: DonutProps) {
  const { data = [], outerRadius = 80, width } = donut;
  const label = data.map((slice) => `${slice.name}${wholePercent(slice.value)}`).join("，") || "暂无数据";
  return (
    <Donut {...donut} label={label}>
      {bends({ ...donut, outerRadius }).map(({ slice, start, x, y, side }) => {
        const { name, reach } = fitName(slice.data.name, x, width);
        const end = x + side * (reach - 5);
        const text = {
          x: x + side * reach,
          textAnchor: side > 0 ? "start" : "end",
          fontSize: FONT_SIZE,
          dominantBaseline: "central",
        } as const;
        return (
          <g key={slice.index} className={styles.sliceLabel}>
            <polyline points={`${start.x},${start.y} ${x},${y} ${end},${y}`} />
            <circle cx={end} cy={y} r={2} fill={slice.data.color} />
            {name && (
              <>
                <text {...text} y={y - 6}>
                  {name}
                </text>
                <text {...text} y={y + 7}>
                  {wholePercent(slice.data.value)}
                </text>
              </>
            )}
          </g>
        );
      })}
    </Donut>
  );
}
