import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A product with what was disclosed about it. */
export interface ProductDisclosure {
  /** The number of a layout-configured product. */
  productId: Id;
  productName: string;
  /** A `productFirstProperty`. */
  firstProperty?: number;
  categoryName?: string;
  disclosures?: DisclosureEntry[];
}

export interface DisclosureEntry {
  /** Of a layout-configured product: the disclosure's number. */
  id: Id;
  firstProperty?: number;
  introduction: string;
  createTime?: DateValue;
}

export interface Disclosure {
  introduction: string;
  createTime?: DateValue;
  attachments?: { attachmentName: string; url: string }[];
}
