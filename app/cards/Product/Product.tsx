import type { CSSProperties, ReactNode } from "react";
import { enumType } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./Product.module.css";

interface ListedProduct {
  name: string;
  /** The index of the status's text in `enumType.product.status`. */
  status?: number;
  /** The enterprise's comment for its advisers. */
  productReview?: string;
}

interface ProductProps<Item extends ListedProduct> {
  product: Item;
  /** Three figures and their labels, as `productItemModel.toModel` returns them. */
  model: readonly [values: readonly ReactNode[], labels: readonly string[]];
  onPress?: (product: Item) => void;
  style?: CSSProperties;
  showRecommend?: boolean;
  /** If false, the row doesn't react visibly to a press, but still calls `onPress`. */
  enabled?: boolean;
}

const CLOSED = 2;

/** The text colours of the statuses 0, 1 and 2. Other statuses aren't shown. */
const markColors = ["#fb5756", "var(--color-primary)", "var(--color-sub-title)"];

/** An investment product in a list, with three figures. */
export function Product<Item extends ListedProduct>(props: ProductProps<Item>) {
  const { product, model, onPress, style, showRecommend = false, enabled = true } = props;
  const [values, labels] = model;
  const { name, status = -1, productReview } = product;
  const look = `${styles.product} ${status === CLOSED ? styles.closed : ""}`;
  return (
    <BaseTouchable className={look} style={style} activeOpacity={enabled ? 0.8 : 1} onPress={() => onPress?.(product)}>
      <span className={styles.heading}>
        <strong data-lines={1}>{name || "-"}</strong>
        {markColors[status] && (
          <span className={styles.mark} style={{ color: markColors[status] }}>
            {enumType.product.status[status]}
          </span>
        )}
      </span>
      <span className={styles.figures}>
        {[0, 1, 2].map((column) => (
          <span key={column}>
            <strong data-lines={1}>{values[column]}</strong>
            <span>{labels[column]}</span>
          </span>
        ))}
      </span>
      {showRecommend && (
        <span className={styles.review} data-lines={1}>
          {" "}
          点评：{productReview}
        </span>
      )}
    </BaseTouchable>
  );
}
