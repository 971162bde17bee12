/*
 * Draws a pressable card from one record: a title, a settled badge, a row of three figures and a
 * memo. The parts after the title don't depend on each other, and each is left out if its data is
 * missing. The whole card is one button, which calls `onPress`.
 */
import type { ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { FieldItem } from "@/uiKit";
import styles from "./ServiceFee.module.css";

interface Figure {
  upper: ReactNode;
  under: string;
}

export interface ServiceFeeData {
  title: ReactNode;
  /**
   * Either all three figures or none, as for a bonus.
   */
  field?: { left: Figure; center: Figure; right: Figure };
  /**
   * Only its truthiness counts: 1 shows the badge, while 0, false and "" don't.
   */
  paid?: number | boolean | string;
  memo?: string;
}

interface ServiceFeeProps {
  data: ServiceFeeData;
  onPress: () => void;
}

/** The service fee that an adviser has earned with a reservation, or a bonus. */
export function ServiceFee({ data: { title, field, paid, memo }, onPress }: ServiceFeeProps) {
  return (
    <BaseTouchable className={styles.fee} onPress={onPress}>
      <span className={styles.head}>
        <strong>{title}</strong>
        {Boolean(paid) && <span className={styles.paid}>已结算</span>}
      </span>
      {field && (
        <span className={styles.figures}>
          <FieldItem data={field.left} textAlign="left" />
          <FieldItem data={{ ...field.center, upper: <span className={styles.main}>{field.center.upper}</span> }} />
          <FieldItem data={field.right} textAlign="right" />
        </span>
      )}
      {memo && (
        <span className={styles.memo}>
          <span className={styles.dot} />
          {memo}
        </span>
      )}
    </BaseTouchable>
  );
}
