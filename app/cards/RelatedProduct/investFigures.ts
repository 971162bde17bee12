import { productItemModel } from "@/common";
import type { Product } from "@/net/records/Product";

interface InvestFigures {
  name?: string;
  figures: { value?: string; label?: string }[];
}

/** Up to three figures of an investment. Its name comes last in the model, however many figures there are. */
export function investFigures(product: Product): InvestFigures {
  const [values, labels] = productItemModel.detailToModel(product);
  return { name: values.at(-1), figures: values.slice(0, -1).map((value, index) => ({ value, label: labels[index] })) };
}
