import type { Paging } from "../call";
import type { Id } from "./Id";

/** A product as the product pickers list it. */
export interface PickableProduct {
  id: Id;
  name: string;
  /** A value of `productFirstProperty`. */
  firstProperty: number;
  /** Only in search results. */
  categoryName?: string;
}

/** A product that the adviser has picked, as the pickers receive and return it. */
export type PickedProduct = Pick<PickableProduct, "id" | "firstProperty">;

export interface PickableCategory {
  name: string;
  prds?: PickableProduct[];
}

/** The query of the pickers. It finds products that may be shared and that the app's search may show. */
export interface ProductPickerQuery extends Paging {
  share: true;
  appSearch: true;
  /** The text to search for in the products' names. */
  prdName?: string;
}

/** The query of the pickers for the products of one family. */
export interface FamilyPickerQuery extends ProductPickerQuery {
  /** A value of `productFirstProperty`. */
  firstProperty: number;
}
