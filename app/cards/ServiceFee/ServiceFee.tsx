import type { ReactNode } from "react";
import { FieldItem } from "@/uiKit";
import styles from "./ServiceFee.module.css";

interface Figure {
  upper: ReactNode;
  under: string;
}

interface ServiceFeeProps {
  data: {
    title: ReactNode;
    field?: { left: Figure; center: Figure; right: Figure };
    paid?: number | boolean | string;
    memo?: string;
  };
}

/** What an adviser has earned by one reservation, or as a bonus. */
export function ServiceFee({ data: { title, field, paid, memo } }: ServiceFeeProps) {
  return (
    <section className={styles.fee}>
      <div className={styles.head}>
        <h2>{title}</h2>
        {Boolean(paid) && <span className={styles.paid}>已结算</span>}
      </div>
      {field && (
        <div className={styles.figures}>
          <FieldItem data={field.left} textAlign="left" />
          <FieldItem data={{ ...field.center, upper: <span className={styles.main}>{field.center.upper}</span> }} />
          <FieldItem data={field.right} />
        </div>
      )}
      {memo && (
        <p className={styles.memo}>
          <span className={styles.dot} />
          {memo}
        </p>
      )}
    </section>
  );
}
