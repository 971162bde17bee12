import type { RaiseAccount } from "./Product";

/** The content of one section of a layout-configured detail page. */
export interface ProductSection {
  /** The configured object behind the section "basic". */
  moduleObjNo?: string;
  moduleContent?: ProductSectionContent[];
}

/** The type depends on the requested section. For "basic" it is a record of the product's values by field name. */
export type ProductSectionContent =
  | MarketingMaterial
  | { introduction: string }
  | AccumulatedNetValue
  | RaiseAccount
  | ProductFileGroup
  | Record<string, unknown>;

/** The section "receive". */
export interface MarketingMaterial {
  marketingPoster?: string[];
  productMarketingCopy?: string;
}

/** The section "value". */
export interface AccumulatedNetValue {
  netValueDate: string;
  accumulatedNet: string;
}

/** The sections "train", with `fileList`, and "attach", with `typeName` and `attachments`. */
export interface ProductFileGroup {
  typeName?: string;
  fileList?: ProductFile[];
  attachments?: ProductFile[];
  /** If it isn't 0, the group's files may be shared. */
  advisorShareConfig?: number;
}

export interface ProductFile {
  /** A value of `fileType`. */
  fileType: number;
  name?: string;
  /** Shown instead of `name` if it is set. */
  fileName?: string;
  url: string;
  snapFile?: string;
}

/** A value of the section "basic", in the order in which they are shown. */
export interface SectionField {
  name: string;
  label: string;
  /** 1 for a long text, which is shown as a block. */
  inline?: number;
}
