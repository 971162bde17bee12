import { useEffect, useState } from "react";
import { onRetryAll } from "@/common/retryAll";
import styles from "./CardPicture.module.css";

interface Props {
  /** The address of the picture. */
  source?: string;
  /** Shown if there is no portrait, or if it can't be loaded. Logos have no fallback. */
  fallback?: string;
  /** Sets the size. */
  className?: string;
}

/** A picture of the business card. Its space is reserved, so that nothing moves when it has loaded. */
export function CardPicture({ source, fallback, className }: Props) {
  const [missing, setMissing] = useState<string>();
  const isMissing = source !== undefined && source === missing;
  const shown = source && !isMissing ? source : fallback;
  useEffect(() => onRetryAll(() => setMissing(undefined)), []);
  return (
    <span className={`${fallback ? styles.portrait : styles.logo} ${className}`}>
      {shown && (
        <img src={shown} data-original-src={isMissing ? source : undefined} alt="" draggable={false} onError={() => setMissing(source)} />
      )}
    </span>
  );
}
