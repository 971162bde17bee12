import { type PointerEvent, useRef } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./Month.module.css";

/** From one week to six and the month's name, as the style sheet has it. */
const WAY = 6 * 44;
/** A finger that wanders no further is pressing. */
const STILL = 5;
/** Pulled this far the month goes the rest of the way by itself. */
const ENOUGH = 40;

interface Props {
  isOpen: boolean;
  /** How much of the month shows under the finger, from 0 to 1. */
  onPull: (part: number) => void;
  /** The month is to open, or to close, or to go back to where it was. */
  onChange: (isOpen: boolean) => void;
}

/** Below the month, which opens and closes by a press or a pull. */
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
    const way = clientY - start.current;
    isPulled.current ||= Math.abs(way) > STILL;
    if (isPulled.current) onPull(Math.min(1, Math.max(0, Number(isOpen) + way / WAY)));
  };
  const end = ({ clientY }: PointerEvent) => {
    const way = clientY - (start.current ?? clientY);
    start.current = undefined;
    if (isPulled.current) onChange(isOpen ? way > -ENOUGH : way > ENOUGH);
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
      // A pull may end with a press, too; a key's is always one.
      onKeyDown={() => void (isPulled.current = false)}
      onPress={() => !isPulled.current && onChange(!isOpen)}
    />
  );
}
