import { failureText } from "@/common/failureText";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./sections.module.css";

/** Stands in the place of a section's items, which may well exist. */
export const SectionFailure = ({ msg, onRetry }: { msg: string; onRetry: () => void }) => (
  <div role="alert">
    <BaseTouchable className={styles.failure} onPress={onRetry}>
      {failureText(msg)}
      <span>点击重试</span>
    </BaseTouchable>
  </div>
);
