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

/** A product's amount. The product goes with a swipe, or when its name is held. */
export function ProductRow({ product, onChange, onRemove }: Props) {
  const { name, amount, minAmount, currencyUnit } = product;
  const { wasLong, ...holding } = useLongPress(onRemove);
  // While nothing has been typed the minimum stands there, and the typed amount takes its place.
  const isTypedOver = amount === undefined;
  const isTooLittle = isBelowMinimum(product);
  return (
    <SwipeRow onDelete={onRemove}>
      <div
        {...holding}
        onClickCapture={(event) => wasLong() && event.preventDefault()}
        onFocus={({ target }) => isTypedOver && target instanceof HTMLInputElement && target.select()}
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
