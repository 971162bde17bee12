import type { RaiseAccount } from "./Product";

/** The content of one section of a layout-configured detail page. */
export interface ProductSection {
  /** The data object whose fields the section "basic" shows. `getServiceDetailModuleObj` returns these fields. */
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

/** The content of the section "receive". */
export interface MarketingMaterial {
  marketingPoster?: string[];
  productMarketingCopy?: string;
}

/** The content of the section "value". */
export interface AccumulatedNetValue {
  netValueDate: string;
  accumulatedNet: string;
}

/** A group of files. In the section "train" it has a `fileList`, in the section "attach" a `typeName` and `attachments`. */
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

/** Describes a value of the section "basic". The server returns these records in the order in which the values are shown. */
export interface SectionField {
  name: string;
  label: string;
  /** 1 for a long text, which is shown as a block. */
  inline?: number;
}
