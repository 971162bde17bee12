import { Donut, donutArcs, type DonutProps } from "./Donut";
import { placeLeaderLines } from "./placeLeaderLines";
import { shorten, textWidth } from "./textWidth";
import { wholePercent } from "./wholePercent";
import styles from "./Chart.module.css";

const FONT_SIZE = 11;
/** Height of two lines of text. */
const LABEL_HEIGHT = 27;

/** Distance between the bend of a leader line and its label. It is shorter for long names, but at least `MIN_LABEL_DISTANCE`. */
const LABEL_DISTANCE = 25;
const MIN_LABEL_DISTANCE = 9;
const EDGE = 3;

/** Returns the name, shortened if it doesn't fit between the bend and the edge, and its distance from the bend. */
function fitName(name: string, bend: number, width?: number) {
  if (!width) return { name, reach: LABEL_DISTANCE };
  const room = width / 2 - Math.abs(bend) - EDGE;
  const reach = Math.min(LABEL_DISTANCE, Math.max(MIN_LABEL_DISTANCE, room - textWidth(name, FONT_SIZE)));
  return { name: shorten(name, room - reach, FONT_SIZE), reach };
}

export function PieLabels(donut: DonutProps) {
  const { data = [], outerRadius = 80, width, height } = donut;
  const lines = { start: outerRadius + 5, bend: outerRadius + 25, labelHeight: LABEL_HEIGHT, height };
  const label = data.map((slice) => `${slice.name}${wholePercent(slice.value)}`).join("，") || "暂无数据";
  return (
    <Donut {...donut} label={label}>
      {placeLeaderLines(donutArcs(donut), lines).map(({ slice, start, x, y, side }) => {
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
