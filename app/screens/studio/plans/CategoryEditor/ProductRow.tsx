import { theme } from "@/common/theme";
import { useLongPress } from "@/components/baseControls/useLongPress";
import { Setting, SwipeRow } from "@/uiKit";
import type { DraftProduct } from "../draft/PlanDraft";
import { isBelowMinimum } from "../draft/productAmounts";
import styles from "./CategoryEditor.module.css";

interface Props {
  product: DraftProduct;
  onChange: (amount: string) => void;
  onRemove: () => void;
}

const { danger, primary } = theme.color;

/** A field for a product's amount. A swipe or a long press removes the product. */
export function ProductRow({ product, onChange, onRemove }: Props) {
  const { name, amount, minAmount, currencyUnit } = product;
  const { wasLong, ...holding } = useLongPress(onRemove);
  // Until an amount is typed, the field contains the minimum. Focus selects it, so that typing replaces it.
  const showsMinimum = amount === undefined;
  const isTooLittle = isBelowMinimum(product);
  return (
    <SwipeRow onDelete={onRemove}>
      <div
        {...holding}
        onClickCapture={(event) => wasLong() && event.preventDefault()}
        onFocus={({ target }) => showsMinimum && target instanceof HTMLInputElement && target.select()}
      >
        <Setting
          type="input"
          item={{ name, value: amount ?? minAmount, unit: currencyUnit, placeholder: "请输入金额", keyboardType: "two-decimals" }}
          valueStyle={{ color: isTooLittle ? danger : primary }}
          onChangeText={onChange}
        />
        {isTooLittle && (
          <p className={styles.minimum}>
            不能低于起投金额 {minAmount} {currencyUnit}
          </p>
        )}
      </div>
    </SwipeRow>
  );
}
