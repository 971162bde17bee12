import { HSpaceing } from "@/uiKit";
import { inTenThousands } from "../draft/basisPoints";
import styles from "./CategoryEditor.module.css";

/** What the products leave of the category's share. Nobody can tell while currencies mix. */
export function LeftAmount({ yuan }: { yuan?: number }) {
  if (yuan === undefined) return HSpaceing;
  const amount = inTenThousands(yuan);
  return (
    <p className={styles.left} data-over={Number(amount) < 0}>
      剩余配置金额 {amount} 万元
    </p>
  );
}
