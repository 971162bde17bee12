/*
 * Draws one customer with a tick. The row keeps no state: the parent says whether it is ticked and
 * must change that after `onPress`.
 */
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Customer } from "@/net/records/Customer";
import { Tag } from "@/uiKit";
import styles from "./CustomerRow.module.css";

export interface CustomerRowProps {
  customer: Customer;
  isChecked: boolean;
  /** Shows the tick to the right of the customer instead of the left. */
  ticksAtEnd?: boolean;
  onPress: () => void;
}

export function CustomerRow({ customer: { name, riskName, mobile }, isChecked, ticksAtEnd, onPress }: CustomerRowProps) {
  // The picture has no alternative text because `aria-pressed` on the row already tells screen
  // readers its state. It is built once and placed at one end only.
  const tick = <img src={isChecked ? image.icon.check : image.icon.uncheck} alt="" />;
  return (
    <BaseTouchable isRow className={styles.row} aria-pressed={isChecked} debounceMillisecond={0} onPress={onPress}>
      {!ticksAtEnd && tick}
      <span className={styles.who}>
        <span className={styles.name}>
          <span>{name || "未实名"}</span>
          {riskName && <Tag name={riskName} />}
        </span>
        <small>{mobile || "-"}</small>
      </span>
      {ticksAtEnd && tick}
    </BaseTouchable>
  );
}
