/*
 * Draws the board, the message and the preview. `useStroke` turns the pointer events of the board
 * into the string of taken dots and calls the owner's callbacks. The owner judges the finished
 * pattern and passes the outcome back as `status` and `message`, which recolours the pattern
 * already drawn.
 */
import type { CSSProperties, ReactNode } from "react";
import { theme } from "@/common/theme";
import { board } from "./board";
import { GestureCircle } from "./GestureCircle";
import { GestureLine } from "./GestureLine";
import { PatternPreview } from "./PatternPreview";
import { useStroke, type StrokeOptions } from "./useStroke";
import styles from "./GesturePassword.module.css";

interface GesturePasswordProps extends Partial<StrokeOptions> {
  message?: string;
  /** The result of checking the pattern. "right" looks like "normal". */
  status?: "normal" | "right" | "wrong";
  /** Colour of the dots that aren't part of the pattern. */
  normalColor?: string;
  /**
   * Also used while the status is "normal", and so for a stroke in progress.
   */
  rightColor?: string;
  wrongColor?: string;
  innerCircle?: boolean;
  outerCircle?: boolean;
  /** The small picture above the message. It highlights the dots of `value`. */
  pattern?: { visible?: boolean; value?: string };
  style?: CSSProperties;
  /**
   * Applied after the status colour, so a `color` in it wins.
   */
  textStyle?: CSSProperties;
  children?: ReactNode;
}

/** Nine dots that the user connects to a pattern in one stroke. */
export function GesturePassword({
  message = "",
  status = "normal",
  normalColor = theme.color.primary,
  rightColor = theme.color.primary,
  wrongColor = "#D93609",
  interval = 0,
  allowCross = false,
  innerCircle,
  outerCircle,
  pattern: { visible = true, value = "" } = {},
  onStart,
  onEnd,
  onReset,
  style,
  textStyle,
  children,
}: GesturePasswordProps) {
  const { indices, line, touches } = useStroke({ interval, allowCross, onStart, onEnd, onReset });
  const color = status === "wrong" ? wrongColor : rightColor;
  // Turns "014" into [0, 1, 4]. The links then run from 0 to 1 and from 1 to 4.
  const taken = Array.from(indices, Number);
  // The line with the `ref` gets no ends as props. Its default ends stay the same in each render,
  // so React doesn't overwrite the position set through the handle. The circles come after the
  // lines and so are painted over them.
  return (
    <div className={styles.view} style={style}>
      <div className={styles.message}>
        {visible && <PatternPreview value={value} />}
        <output style={{ color, ...textStyle }}>{message}</output>
      </div>
      <div className={styles.board} role="application" aria-label="手势图案，按住圆点连线" {...touches}>
        <svg viewBox={`0 0 ${board.size} ${board.size}`}>
          {taken.slice(1).map((dot, index) => (
            <GestureLine key={dot} color={color} start={board.centres[taken[index]!]} end={board.centres[dot]} />
          ))}
          <GestureLine ref={line} color={color} />
          {board.centres.map(({ x, y }, dot) => (
            <GestureCircle
              key={dot}
              x={x}
              y={y}
              r={board.radius}
              fill={taken.includes(dot)}
              normalColor={normalColor}
              color={color}
              inner={innerCircle}
              outer={outerCircle}
            />
          ))}
        </svg>
      </div>
      {children}
    </div>
  );
}
