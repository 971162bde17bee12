import { useEffect, useState } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { BrowserButton } from "./PageNotice";
import styles from "./UnseenPageOffer.module.css";

interface Props {
  address: string;
  /** How long the page may keep silent, in milliseconds. */
  patience: number;
  onRetry: () => void;
}

/**
 * Many sites refuse to be shown within another, others don't answer, and the browser doesn't tell whether this one
 * did. So whoever sees nothing is offered another try, and another way.
 */
export function UnseenPageOffer({ address, patience, onRetry }: Props) {
  /** False once it has been closed: it doesn't come again. */
  const [isShown, setIsShown] = useState<boolean>();
  useEffect(() => {
    const timer = setTimeout(() => setIsShown((before) => before ?? true), patience);
    return () => clearTimeout(timer);
  }, [patience]);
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
