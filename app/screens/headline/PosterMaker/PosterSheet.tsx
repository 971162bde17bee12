import type { CSSProperties, ReactNode } from "react";
import { CardStrip, type PosterCard } from "./CardStrip";
import styles from "./PosterSheet.module.css";

/** What the design counts in: the sheet's width, and its height with the card. */
export const sheetSize = { width: 261, height: 442 };

interface Props {
  /** How many pixels one of the design takes. */
  unit: number;
  card?: PosterCard;
  /** Fills the picture's place. */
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
