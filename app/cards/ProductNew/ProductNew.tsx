import { enumType } from "@/common";
import { layoutFieldText } from "@/common/productItemModel/layoutFieldText";
import { BaseTouchable } from "@/components/baseControls";
import type { ConfiguredProduct } from "@/net/records/ConfiguredProduct";
import type { LayoutField } from "@/net/records/LayoutField";
import { statusColor } from "../StatusFlag/statusColor";
import { StatusFlag } from "../StatusFlag/StatusFlag";
import { labelLooks } from "../TagLabel/labelLooks";
import { TagLabel } from "../TagLabel/TagLabel";
import styles from "./ProductNew.module.css";

interface ProductNewProps {
  product: ConfiguredProduct;
  /** Which of the product's values stand where. */
  invStyleRes: readonly LayoutField[];
  /** The enterprise's code of the layout. Both are drawn alike. */
  config?: "ui-code1" | "ui-code2";
  onPress: (product: ConfiguredProduct) => void;
}

/** An investment product in a list that the enterprise has laid out. */
export function ProductNew({ product, invStyleRes, onPress }: ProductNewProps) {
  const { objContent } = product;
  const slots = new Map(
    invStyleRes.map(({ fieldCode, fieldKey, fieldName }) => [fieldCode, { name: fieldName, value: layoutFieldText(fieldKey, objContent) }]),
  );
  const chips = ["assist_one", "assist_two", "assist_three"].flatMap((code) => slots.get(code)?.value || []);
  return (
    <BaseTouchable className={styles.product} activeOpacity={0.8} onPress={() => onPress(product)}>
      <span className={styles.heading}>
        <strong>{slots.get("title")?.value}</strong>
        <StatusFlag {...flagOf(objContent)} />
      </span>
      <span className={styles.figures}>
        {["stress_one", "stress_two"].map((code) => (
          <span key={code}>
            <span>{slots.get(code)?.name || "-"}</span>
            <strong>{slots.get(code)?.value || "-"}</strong>
          </span>
        ))}
      </span>
      {chips.length > 0 && (
        <span className={styles.chips}>
          {chips.map((value, index) => (
            <TagLabel key={index} value={value} {...labelLooks.blue} />
          ))}
        </span>
      )}
    </BaseTouchable>
  );
}

function flagOf({ status, statusStr }: ConfiguredProduct["objContent"]) {
  return { text: String(statusStr || "-"), color: enumType.product.statusColor[Number(status ?? 0)] ?? statusColor.grey };
}
