import { useState } from "react";
import styles from "./CardPicture.module.css";

interface Props {
  /** The picture's address. */
  source?: string;
  /** What stands there without a portrait, and for one that can't be had. A logo has nothing in its stead. */
  insteadOf?: string;
  /** Its size. */
  className?: string;
}

/** One of the card's pictures, in a place of its own size: nothing moves when it arrives. */
export function CardPicture({ source, insteadOf, className }: Props) {
  const [missing, setMissing] = useState<string>();
  const shown = source && source !== missing ? source : insteadOf;
  return (
    <span className={`${insteadOf ? styles.portrait : styles.logo} ${className}`}>
      {shown && <img src={shown} alt="" draggable={false} onError={() => setMissing(source)} />}
    </span>
  );
}
