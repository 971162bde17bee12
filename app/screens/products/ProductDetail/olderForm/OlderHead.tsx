import { enumType } from "@/common";
import { isFund } from "@/common/productItemModel/ProductFields";
import type { Product } from "@/net/records/Product";
import { Card, HSpaceing } from "@/uiKit";
import styles from "./OlderHead.module.css";

const { P2P, INSURE } = enumType.productType;

/** The name, the main figure and the rates at the top of the older form. */
export function OlderHead({ product }: { product: Product }) {
  const { name, categoryProperty, productReview, productRate, commissionRate, riskName } = product;
  const [value, caption] = headlineOf(product);
  const rates = [
    { name: "折标率", value: `${productRate || 0}%` },
    { name: "咨询服务费比例", value: `${commissionRate || 0}%` },
  ];
  const risk = { name: "允许投资人风险类型", type: "tag", value: riskName || "-" } as const;
  return (
    <>
      <div className={styles.band}>{name}</div>
      {HSpaceing}
      <div className={styles.figure}>
        <strong>{value}</strong>
        <small>{caption}</small>
        {categoryProperty !== P2P && productReview && <p>{productReview}</p>}
      </div>
      {HSpaceing}
      <Card type="info" data={{ data: categoryProperty === INSURE ? rates : [...rates, risk] }} />
      {HSpaceing}
    </>
  );
}

function headlineOf({ categoryProperty, minAmount, netValue, annualReturn }: Product): [value: string | number, caption: string] {
  if (categoryProperty === INSURE) return [`${minAmount || "-"}元`, "参考保费"];
  if (isFund({ categoryProperty })) return [netValue || "-", "净值"];
  return [annualReturn || "-", "预期年化收益率"];
}
