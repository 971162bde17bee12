import { useEffect, useRef, useState } from "react";
import { playFrames } from "../Chart/playFrames";

/** The needle from 0 to 100, and how full the two halves of the ring are, from 0 to 50. */
export interface Sweep {
  needle: number;
  left: number;
  right: number;
}

/** One part's way to its place, in percent of the whole sweep's time. */
interface Leg {
  to: number;
  delay: number;
  duration: number;
}

/** The right half waits until the left one is full. */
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

/** Sweeps from wherever it stands to the percentage, at a speed that takes `fullDuration` from 0 to 100. */
export function useSweep(percent: number, fullDuration: number): Sweep {
  const [shown, setShown] = useState<Sweep>({ needle: 0, left: 0, right: 0 });
  const standing = useRef(shown);

  useEffect(() => {
    const from = standing.current;
    const legs = legsTo(percent);
    const unit = fullDuration / 100;
    return playFrames(percent * unit, (milliseconds) => {
      const elapsed = milliseconds >= percent * unit ? percent : milliseconds / unit;
      const part = (name: keyof Sweep) => positionAt(elapsed, from[name], legs[name]);
      standing.current = { needle: part("needle"), left: part("left"), right: part("right") };
      setShown(standing.current);
    });
  }, [percent, fullDuration]);

  return shown;
}
