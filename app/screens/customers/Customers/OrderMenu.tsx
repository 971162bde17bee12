/*
 * Shows the sort orders as a menu in which the current one is ticked, and reports presses without
 * keeping any state.
 */
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls";
import { type CustomerOrder, customerOrders } from "./customerOrders";
import styles from "./OrderMenu.module.css";

interface OrderMenuProps {
  /**
   * Must be an entry of customerOrders itself, because an equal copy would leave no row ticked.
   */
  current: CustomerOrder;
  onChoose: (order: CustomerOrder) => void;
  /**
   * Called for a press on the shade, not after a choice, so onChoose has to close the menu too.
   */
  onDismiss: () => void;
}

/** Lies over the list, which shows through a shade. */
export function OrderMenu({ current, onChoose, onDismiss }: OrderMenuProps) {
  return (
    <>
      <div className={styles.shade} onClick={onDismiss} aria-hidden />
      <div role="menu" aria-label="排序" className={styles.menu}>
        {customerOrders.map((order) => (
          <BaseTouchable
            key={order.name}
            isRow
            role="menuitemradio"
            aria-checked={order === current}
            className={styles.order}
            onPress={() => onChoose(order)}
          >
            {order.name}
            {order === current && <img src={image.investor.selected} alt="" />}
          </BaseTouchable>
        ))}
      </div>
    </>
  );
}
