/*
 * Draws a burst around its children: the icons of all waves that still fly, and above them the
 * number of waves. `useWaves` owns the waves and their timing, while this component only passes on
 * `isFiring` and places the result at the anchor.
 */
import type { CSSProperties, ReactNode } from "react";
import { Cheer } from "./Cheer";
import { useWaves } from "./useWaves";
import styles from "./Burst.module.css";

export interface Anchor {
  x: number;
  y: number;
}

interface BurstProps {
  /** The point from which the icons fly. */
  layout: Anchor;
  isFiring: boolean;
  /** Called when the last wave has disappeared. */
  onEnd?: () => void;
  children?: ReactNode;
}

export function Burst({ layout: { x, y }, isFiring, onEnd, children }: BurstProps) {
  const waves = useWaves(isFiring, onEnd);
  // The number of the last wave is used, not the length of the list, because old waves are
  // dropped: after 25 waves the list holds only 10, but the count is 25.
  const count = waves.at(-1)?.number ?? 0;
  return (
    <div className={styles.burst} style={{ left: x, top: y }}>
      {count > 0 && <Cheer count={count} />}
      {children}
      {waves.map(({ number, flights }) =>
        flights.map(({ picture, right, down }, index) => (
          <span
            key={`${number}-${index}`}
            className={styles.flight}
            style={{ "--right": `${right}px`, "--down": `${down}px` } as CSSProperties}
          >
            <img src={picture} alt="" />
          </span>
        )),
      )}
    </div>
  );
}
