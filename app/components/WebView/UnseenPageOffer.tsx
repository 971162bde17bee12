import { useEffect, useState } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { BrowserButton } from "./PageNotice";
import styles from "./UnseenPageOffer.module.css";

/** Pages with the bridge script have said something by then. */
const PATIENCE_MS = 1500;

/**
 * Many sites refuse to be shown within another, and the browser doesn't tell whether this one did. So whoever
 * sees nothing is offered another way.
 */
export function UnseenPageOffer({ address }: { address: string }) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isShown) return null;
  return (
    <aside className={styles.offer}>
      <span>网页没有正常显示？</span>
      <BrowserButton address={address} />
      <BaseTouchable className={styles.close} aria-label="不再提示" onPress={() => setIsShown(false)}>
        ×
      </BaseTouchable>
    </aside>
  );
}
