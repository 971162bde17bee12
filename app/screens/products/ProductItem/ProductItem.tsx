import type { Id } from "@/net/records/Id";
import type { ProductTailField } from "@/net/records/Product";
import { Screen } from "@/uiKit";

export interface ProductItemParams {
  item: ProductTailField;
  productId: Id;
  productName?: string;
}

/** One of the sections that a product ends with: a text, its files or the accounts that take the money. */
export class ProductItem extends Screen<ProductItemParams> {}
