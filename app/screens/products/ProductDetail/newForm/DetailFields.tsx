import { api } from "@/common";
import type { Id } from "@/net/records/Id";
import type { Product } from "@/net/records/Product";
import { useQuery } from "@/screen/useQuery";
import { FactList } from "@/uiKit";

interface DetailFieldsProps {
  productId: Id;
  fields: NonNullable<Product["detailFields"]>;
}

/** A product's data, a row for each field. */
export function DetailFields({ productId, fields }: DetailFieldsProps) {
  const { data, isPending } = useQuery(() => api.getRepayType({ id: Number(productId) }));
  // While this loads the row is blank. Without a text the row is left out.
  const repayWay = isPending ? undefined : (data?.repayWay ?? "");
  const facts = fields
    .map(({ key, name, value }) => ({ name, text: key === "repayType" ? repayWay : value || "暂无" }))
    .filter(({ text }) => text !== "");
  return <FactList facts={facts} gap={40} />;
}
