import { useEffect, useState } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { BrowserButton } from "./PageNotice";
import styles from "./UnseenPageOffer.module.css";

interface Props {
  address: string;
  /** The time without a message from the page after which the offer appears, in milliseconds. */
  delay: number;
  onRetry: () => void;
}

/**
 * Offers to load a page again or to open it in the browser. Some sites can't be shown in a frame, and others don't respond.
 * Browsers report neither case, so the offer appears whenever a page has sent no message.
 */
export function UnseenPageOffer({ address, delay, onRetry }: Props) {
  /** False after the adviser has closed the offer. It doesn't appear again then. */
  const [isShown, setIsShown] = useState<boolean>();
  useEffect(() => {
    const timer = setTimeout(() => setIsShown((before) => before ?? true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  if (!isShown) return null;
  return (
    <aside className={styles.offer}>
      <span>网页没有正常显示？</span>
      <BaseTouchable className={styles.close} aria-label="关闭提示" onPress={() => setIsShown(false)}>
        ×
      </BaseTouchable>
      <BaseTouchable className={styles.retry} onPress={onRetry}>
        点击重试
      </BaseTouchable>
      <BrowserButton address={address} />
    </aside>
  );
}
