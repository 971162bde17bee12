import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";

export interface ProductPosterParams {
  /** The address of the picture. */
  uri: string;
  no: string;
  templateId: Id;
  productName: string;
  /** Only with 1 the code may lead to the product. */
  advisorShareConfig?: number;
  showWatermark?: boolean;
}

/** A product's poster with the adviser's name and a code, to be saved or sent. */
export class ProductPoster extends Screen<ProductPosterParams> {}
