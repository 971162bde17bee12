import type { CSSProperties, ReactNode } from "react";
import { CardStrip, type PosterCard } from "./CardStrip";
import styles from "./PosterSheet.module.css";

/** The size of the sheet with the card, in pixels of the design. */
export const sheetSize = { width: 261, height: 442 };

interface Props {
  /** The number of screen pixels for one pixel of the design. */
  unit: number;
  card?: PosterCard;
  /** The picture, or what is shown in its place. */
  children: ReactNode;
}

/** A picture in its white frame, with the adviser's card below. */
export function PosterSheet({ unit, card, children }: Props) {
  return (
    <div className={styles.sheet} style={{ "--unit": `${unit}px` } as CSSProperties}>
      <div className={styles.picture}>{children}</div>
      {card && <CardStrip {...card} />}
    </div>
  );
}
