/*
 * Shows the time of a point and one row for each series in `lineMap`, in a box beside the point. A
 * series without a value at that time is shown as 0.
 */
import { DateX } from "@/common/DateX";
import { valueOrZero, type LineChartPoint, type LineMap } from "./lineScales";
import type { TimeAxis } from "./timeLabels";
import styles from "./Chart.module.css";

interface DetailBoardProps {
  point: LineChartPoint;
  lineMap: LineMap;
  xtype: TimeAxis;
  format: (value: number) => string | number;
  x: number;
  width: number;
}

const GAP = 10;

/** The values of the selected point, shown on the side of the point where there is more space. */
export function DetailBoard({ point, lineMap, xtype, format, x, width }: DetailBoardProps) {
  // For a width of 400, a point at 300 gets the board on its left, with `right` 110 and at most
  // 290 wide. Exactly in the middle, the board goes to the right.
  const place = x > width / 2 ? { right: width - x + GAP, maxWidth: x - GAP } : { left: x + GAP, maxWidth: width - x - GAP };
  return (
    <output className={styles.board} style={place}>
      <time>{new DateX(point.time).format(xtype === "day" ? "YYYY-MM-DD" : "HH:mm")}</time>
      {Object.entries(lineMap).map(([key, { color, name }]) => (
        <div key={key} className={styles.boardRow}>
          <i style={{ background: color }} />
          <span>
            {name}：{format(valueOrZero(point, key))}
          </span>
        </div>
      ))}
    </output>
  );
}
