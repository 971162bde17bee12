import styles from "./StatusFlag.module.css";

interface StatusFlagProps {
  text?: string;
  color: string;
  /** The edge of the card that it is fixed to; the other end is curved. */
  side?: "left" | "right";
}

/** What state a card's record is in. The card places it. */
export const StatusFlag = ({ text, color, side = "right" }: StatusFlagProps) => (
  <span className={`${styles.flag} ${styles[side]}`} data-lines={1} style={{ background: color }}>
    {text}
  </span>
);
