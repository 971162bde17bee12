import { layoutfieldsParse } from "@/common/productItemModel/layoutfieldsParse";
import { BaseTouchable } from "@/components/baseControls";
import type { ConfiguredProduct } from "@/net/records/ConfiguredProduct";
import type { LayoutField } from "@/net/records/LayoutField";
import { SlotChips } from "./SlotChips";
import { SlotFigures } from "./SlotFigures";
import { SlotFlag } from "./SlotFlag";
import styles from "./ProductNew.module.css";

interface ProductNewProps {
  product: ConfiguredProduct;
  /** Defines which value of the product is shown in which place. */
  invStyleRes: readonly LayoutField[];
  /** The code of the enterprise's layout. Both layouts are drawn the same. */
  config?: "ui-code1" | "ui-code2";
  onPress: (product: ConfiguredProduct) => void;
}

/** An investment product in a list, in the layout that the enterprise has configured. */
export function ProductNew({ product, invStyleRes, onPress }: ProductNewProps) {
  const slots = layoutfieldsParse(invStyleRes, product.objContent ?? {});
  return (
    <BaseTouchable className={styles.product} activeOpacity={0.8} onPress={() => onPress(product)}>
      <span className={styles.heading}>
        <strong data-lines={1}>{slots.title?.value}</strong>
        <SlotFlag slots={slots} />
      </span>
      <SlotFigures slots={slots} className={styles.figures} />
      <SlotChips slots={slots} className={styles.chips} />
    </BaseTouchable>
  );
}
