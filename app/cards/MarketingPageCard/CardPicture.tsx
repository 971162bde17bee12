import { useEffect, useState } from "react";
import { onRetryAll } from "@/common/retryAll";
import styles from "./CardPicture.module.css";

interface Props {
  /** The picture's address. */
  source?: string;
  /** Shows without a portrait, or if it can't be loaded. Logos have none. */
  fallback?: string;
  /** Its size. */
  className?: string;
}

/** One of the card's pictures, in a place of its own size: nothing moves when it arrives. */
export function CardPicture({ source, fallback, className }: Props) {
  const [missing, setMissing] = useState<string>();
  const isMissing = source !== undefined && source === missing;
  const shown = source && !isMissing ? source : fallback;
  useEffect(() => onRetryAll(() => setMissing(undefined)), []);
  return (
    <span className={`${fallback ? styles.portrait : styles.logo} ${className}`}>
      {shown && (
        <img src={shown} data-missing={isMissing ? source : undefined} alt="" draggable={false} onError={() => setMissing(source)} />
      )}
    </span>
  );
}
