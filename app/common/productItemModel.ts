import { detailFigures } from "./productItemModel/detailFigures";
import { listFigures } from "./productItemModel/listFigures";
import type { ProductFields, ProductFigures } from "./productItemModel/ProductFields";

export const productItemModel = {
  /** Returns the three figures of a product in a list, and their labels. */
  toModel: (product: ProductFields | null | undefined): ProductFigures => (product ? listFigures(product) : [[], []]),

  /** Returns the headline figure, two further ones and the product's name, and their labels. */
  detailToModel: (product: ProductFields | null | undefined): ProductFigures => (product ? detailFigures(product) : [[], []]),
};
