import { detailFigures } from "./productItemModel/detailFigures";
import { listFigures } from "./productItemModel/listFigures";
import type { ProductFields, ProductFigures } from "./productItemModel/ProductFields";

export const productItemModel = {
  /** The three figures of a product in a list, each under its label. */
  toModel: (product: ProductFields | null | undefined): ProductFigures => (product ? listFigures(product) : [[], []]),

  /** The headline figure, two further ones and the product's name. */
  detailToModel: (product: ProductFields | null | undefined): ProductFigures => (product ? detailFigures(product) : [[], []]),
};
