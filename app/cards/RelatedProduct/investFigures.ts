import { productItemModel } from "@/common";
import type { Product } from "@/net/records/Product";

interface InvestFigures {
  name?: string;
  figures: { value?: string; label?: string }[];
}

/** Returns the name and up to three figures of an investment. The name is always the last value of the model. */
export function investFigures(product: Product): InvestFigures {
  const [values, labels] = productItemModel.detailToModel(product);
  return { name: values.at(-1), figures: values.slice(0, -1).map((value, index) => ({ value, label: labels[index] })) };
}
