import { useEffect, useRef, useState } from "react";
import { playFrames } from "../Chart/playFrames";

/** The position of the needle, from 0 to 100, and the fill of the two halves of the ring, from 0 to 50. */
export interface Sweep {
  needle: number;
  left: number;
  right: number;
}

/** The movement of one part. Times are in percent of `fullDuration`. */
interface Leg {
  to: number;
  delay: number;
  duration: number;
}

/** The right half of the ring starts to fill when the left one is full. */
function legsTo(percent: number): Record<keyof Sweep, Leg> {
  const half = Math.min(percent, 50);
  const rest = percent - half;
  return {
    needle: { to: percent, delay: 0, duration: percent },
    left: { to: half, delay: 0, duration: half },
    right: { to: rest, delay: half, duration: rest },
  };
}

function positionAt(elapsed: number, from: number, { to, delay, duration }: Leg): number {
  if (elapsed < delay) return from;
  return elapsed >= delay + duration ? to : from + ((to - from) * (elapsed - delay)) / duration;
}

/** Animates the gauge from its current position to `percent`. `fullDuration` is the time from 0 to 100, in milliseconds. */
export function useSweep(percent: number, fullDuration: number): Sweep {
  const [shown, setShown] = useState<Sweep>({ needle: 0, left: 0, right: 0 });
  const position = useRef(shown);

  useEffect(() => {
    const from = position.current;
    const legs = legsTo(percent);
    const unit = fullDuration / 100;
    return playFrames(percent * unit, (milliseconds) => {
      const elapsed = milliseconds >= percent * unit ? percent : milliseconds / unit;
      const part = (name: keyof Sweep) => positionAt(elapsed, from[name], legs[name]);
      position.current = { needle: part("needle"), left: part("left"), right: part("right") };
      setShown(position.current);
    });
  }, [percent, fullDuration]);

  return shown;
}
