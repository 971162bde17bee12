/*
 * Draws a donut with the total of its values in the middle. The same total, followed by the names
 * and values of the slices, becomes the accessible label, even if `showSum` is off.
 */
import { Donut, type DonutProps } from "./Donut";
import { textWidth } from "./textWidth";
import styles from "./Chart.module.css";

interface PieProps extends DonutProps {
  /** Shows the total in the middle, above `sumText`. */
  showSum?: boolean;
  sumText?: string;
}

const SUM_SIZE = 24;

/** Returns the sum without floating-point errors such as 0.30000000000000004. */
const total = (values: readonly number[]) => Number(values.reduce((sum, value) => sum + value, 0).toPrecision(12));

export function Pie({ showSum = true, sumText = "", ...donut }: PieProps) {
  // This default must match the one in `Donut`, because the text is fitted to the hole.
  const { data = [], innerRadius = 60 } = donut;
  const sum = data.length > 0 ? String(total(data.map(({ value }) => value))) : "暂无数据";
  const parts = data.map(({ name, value }) => `${name}${value}`).join("，");
  // Leaves 8 free on each side of the hole.
  const room = 2 * innerRadius - 16;
  // Shrinks a long total to the room but never enlarges a short one. With a room of 104, a total
  // 130 wide at size 24 gets size 19.2.
  const fontSize = Math.min(SUM_SIZE, (SUM_SIZE * room) / textWidth(sum, SUM_SIZE));
  return (
    <Donut {...donut} label={[`${sumText}${sum}`, parts].filter(Boolean).join("：")}>
      {showSum && (
        <g className={styles.sum}>
          <text y={-13} fontSize={fontSize} fontWeight="bold" dominantBaseline="central">
            {sum}
          </text>
          <text y={10} fontSize={12} dominantBaseline="central">
            {sumText}
          </text>
        </g>
      )}
    </Donut>
  );
}
