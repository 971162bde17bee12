import type { Paging } from "../call";
import type { Id } from "./Id";

/** A product as the product pickers list it. */
export interface PickableProduct {
  id: Id;
  name: string;
  /** A `productFirstProperty`. */
  firstProperty: number;
  /** In search results. */
  categoryName?: string;
}

/** A product that the adviser has picked, as the pickers take and give it. */
export type PickedProduct = Pick<PickableProduct, "id" | "firstProperty">;

export interface PickableCategory {
  name: string;
  prds?: PickableProduct[];
}

/** What the pickers ask for: products that may be shared and that the app's search finds. */
export interface ProductPickerQuery extends Paging {
  share: true;
  appSearch: true;
  /** The text searched for. */
  prdName?: string;
}

/** The same of one product family. */
export interface FamilyPickerQuery extends ProductPickerQuery {
  /** A `productFirstProperty`. */
  firstProperty: number;
}
