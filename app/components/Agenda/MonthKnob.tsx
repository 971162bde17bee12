import { type PointerEvent, useRef } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./Month.module.css";

/** Height difference in px between the closed and the open month, as in the style sheet: five weeks and the month's name. */
const PULL_DISTANCE = 6 * 44;
/** A finger that moves no further than this, in px, is pressing. */
const MAX_PRESS_MOVEMENT = 5;
/** After a pull of more than this, in px, the month opens or closes completely. After a shorter one it goes back. */
const MIN_PULL = 40;

interface Props {
  isOpen: boolean;
  /** Called during a pull with the part of the month that shows, from 0 (closed) to 1 (open). */
  onPull: (part: number) => void;
  /** Called after a press or a pull. After a short pull the value is the same as `isOpen`. */
  onChange: (isOpen: boolean) => void;
}

/** The handle below the month. A press or a pull opens and closes the month. */
export function MonthKnob({ isOpen, onPull, onChange }: Props) {
  const start = useRef<number>(undefined);
  const isPulled = useRef(false);

  const begin = ({ currentTarget, pointerId, clientY }: PointerEvent) => {
    currentTarget.setPointerCapture(pointerId);
    start.current = clientY;
    isPulled.current = false;
  };
  const pull = ({ clientY }: PointerEvent) => {
    if (start.current === undefined) return;
    const distance = clientY - start.current;
    isPulled.current ||= Math.abs(distance) > MAX_PRESS_MOVEMENT;
    if (isPulled.current) onPull(Math.min(1, Math.max(0, Number(isOpen) + distance / PULL_DISTANCE)));
  };
  const end = ({ clientY }: PointerEvent) => {
    const distance = clientY - (start.current ?? clientY);
    start.current = undefined;
    if (isPulled.current) onChange(isOpen ? distance > -MIN_PULL : distance > MIN_PULL);
  };
  const cancel = () => {
    start.current = undefined;
    if (isPulled.current) onChange(isOpen);
  };
  return (
    <BaseTouchable
      className={styles.knob}
      aria-expanded={isOpen}
      aria-label="月历"
      onPointerDown={begin}
      onPointerMove={pull}
      onPointerUp={end}
      onPointerCancel={cancel}
      // A pull may also end with a click, which must not count. A click by the keyboard always counts.
      onKeyDown={() => void (isPulled.current = false)}
      onPress={() => !isPulled.current && onChange(!isOpen)}
    />
  );
}
