import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A product with its disclosures. */
export interface ProductDisclosure {
  /** For a layout-configured product this is its number. */
  productId: Id;
  productName: string;
  /** A value of `productFirstProperty`. */
  firstProperty?: number;
  categoryName?: string;
  disclosures?: DisclosureEntry[];
}

export interface DisclosureEntry {
  /** For a layout-configured product this is the disclosure's number. */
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
