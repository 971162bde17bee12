import type { Product } from "@/net/records/Product";
import { Screen } from "@/uiKit";

export interface ProductFactsParams {
  productDetail: Pick<Product, "detailFields">;
}

/** What there is to know of a product, on a page of its own. */
export class ProductFacts extends Screen<ProductFactsParams> {}
