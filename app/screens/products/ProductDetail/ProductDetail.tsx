import type { ListedProduct } from "@/links/productTarget";
import { Screen } from "@/uiKit";

export interface ProductDetailParams {
  /** As a list shows it. */
  product: ListedProduct;
  /** 0 asks for the older form. */
  newTemplate?: number;
}

/** An investment product of the classic kind. */
export class ProductDetail extends Screen<ProductDetailParams> {}
