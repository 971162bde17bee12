import styles from "./StatusFlag.module.css";

interface StatusFlagProps {
  text?: string;
  color: string;
  /** The edge of the card to which the flag is attached. The other end is curved. */
  side?: "left" | "right";
}

/** The status of a card's record. The card positions the flag. */
export const StatusFlag = ({ text, color, side = "right" }: StatusFlagProps) => (
  <span className={`${styles.flag} ${styles[side]}`} data-lines={1} style={{ background: color }}>
    {text}
  </span>
);
