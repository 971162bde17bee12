import { type PointerEvent, useRef } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./Month.module.css";

/** Difference between the heights of the open and the closed month, in px: five weeks and the month's name. Must match the style sheet. */
const PULL_DISTANCE = 6 * 44;
/** Up to this movement of the finger, in px, a touch is a press and not a pull. */
const MAX_PRESS_MOVEMENT = 5;
/** After a pull of more than this, in px, the month opens or closes completely. After a shorter one it goes back. */
const MIN_PULL = 40;

interface Props {
  isOpen: boolean;
  /** Called during a pull with how far the month is open, from 0 to 1. */
  onPull: (part: number) => void;
  /** Called after a press or a pull, with the new state. After a short pull it is the same as before. */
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
      // After a pull, `onPress` ignores the click that browsers may send. Clicks by the keyboard aren't ignored,
      // because `isPulled` is reset here.
      onKeyDown={() => void (isPulled.current = false)}
      onPress={() => !isPulled.current && onChange(!isOpen)}
    />
  );
}
