/*
 * Draws one dot of the board as an optional ring and an optional centre, coloured by whether the
 * dot is taken.
 */
import type { Point } from "./geometry";
import styles from "./GesturePassword.module.css";

interface GestureCircleProps extends Point {
  r: number;
  /** True if the dot is part of the pattern. */
  fill: boolean;
  normalColor: string;
  color: string;
  inner?: boolean;
  outer?: boolean;
}

const withoutRing = "#8E91A8";

export function GestureCircle({ x, y, r, fill, normalColor, color, inner = true, outer = true }: GestureCircleProps) {
  // Inside a ring, an idle centre is invisible. Without the ring it must be grey, or nothing would
  // mark the dot.
  const idle = outer ? "transparent" : withoutRing;
  return (
    <g className={styles.dot}>
      {outer && <circle cx={x} cy={y} r={r - 0.5} style={{ stroke: fill ? color : normalColor }} />}
      {inner && <circle cx={x} cy={y} r={r / 3} style={{ fill: fill ? color : idle }} />}
    </g>
  );
}
