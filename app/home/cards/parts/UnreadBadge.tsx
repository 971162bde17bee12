import type { DotValue } from "@/links/detectActionDot";
import styles from "./UnreadBadge.module.css";

/** A badge over the upper right corner of an icon. News without a number is shown as a dot. */
export function UnreadBadge({ value }: { value: DotValue }) {
  if (value === undefined || value === false || value === 0) return null;
  const text = typeof value !== "number" ? "" : value > 99 ? "99+" : String(value);
  return (
    <span className={styles.badge} data-length={text.length} aria-label={text ? `${text}条未读` : "有新动态"}>
      {text}
    </span>
  );
}
