import type { Product } from "@/net/records/Product";
import { FactList } from "@/uiKit";

interface DetailFieldsProps {
  fields: NonNullable<Product["detailFields"]>;
  /** Comes by itself: until then its row is empty. Where it turns out to be "" there is no row. */
  repayWay?: string;
}

/** A product's data, a row for each field. */
export function DetailFields({ fields, repayWay }: DetailFieldsProps) {
  const facts = fields
    .map(({ key, name, value }) => ({ name, text: key === "repayType" ? repayWay : value || "暂无" }))
    .filter(({ text }) => text !== "");
  return <FactList facts={facts} gap={40} />;
}
