import type { DateValue } from "./DateValue";
import type { FileRecord } from "./FileRecord";
import type { Id } from "./Id";

/**
 * An investment product of the classic kind. A list row carries the names and the figures, a detail the rest;
 * which of the detail's fields there are depends on `newTemplate`.
 */
export interface Product {
  id: Id;
  /** The id that shares and visits name the product by. */
  outId?: string;
  /** Lists that mix the families name a layout-configured product by this number. */
  no?: string;
  templateId?: Id;
  name: string;
  /** A `productFirstProperty`. */
  firstProperty?: number;
  /** A `productType`, as `categoryProperty`: some lists fill only one of the two. */
  property?: number;
  categoryProperty?: number;
  /** What the search for products calls the name, the category and the review. */
  productName?: string;
  productCategoryName?: string;
  productLightSpot?: string;
  /** 0 older template; anything else, or nothing, the new one. */
  newTemplate?: number;

  /** 0 warming up, 1 raising, 2 closed, 3 settled. */
  status?: number;
  annualReturn?: string;
  minAmount?: number;
  /** The unit of the product's amounts, as text. */
  currencyUnit?: string;
  unitTypeStr?: string;
  termType?: string;
  term?: number | string;
  returnDate?: DateValue;
  netValue?: number | string;
  netValueDate?: DateValue;
  productReview?: string;
  productLight?: string;
  smallPic?: string;
  bigPic?: string;
  pictureUrl?: string;
  layoutStyleFieldVos?: { fieldCode: string; fieldKey: string; fieldName: string }[];
  /** The values that `layoutStyleFieldVos` names, by field key. */
  dataJson?: Record<string, unknown>;

  /** 3 while the product is published. */
  releaseStatus?: number;
  /** 1: the adviser may share it. */
  shareStatus?: number;
  /** 1: there is marketing copy. */
  salesMarketingStatus?: number;
  productMarketingCopy?: string;
  /** Set while reservations are open; spelt so by the server. */
  canReseve?: number | boolean;
  advisorShareConfig?: number;
  /** Bits: 1 WeChat friend, 2 WeChat moments. */
  shareConfigValue?: number;
  calInterestShow?: number | boolean;
  /** The bits of `customerRiskLevel` that may buy; 0 admits everyone. */
  riskValue?: number;
  /** 1 to 5, the newer scale. */
  riskLevel?: number;
  riskEvaluation?: number | boolean;

  /** New template: the first field is the headline, the next three stand beside it. */
  headerFields?: NamedValue[];
  bodyFields?: NamedValue[];
  /** The value of the field "repayType" comes from a call of its own. */
  detailFields?: (NamedValue & { key: string })[];
  tailFields?: ProductTailField[];

  /** Older template, as everything below. */
  riskName?: string;
  /** In percent, as the next. */
  productRate?: number;
  commissionRate?: number;
  introduction?: string;
  riskInformation?: string;
  pdfs?: FileRecord[];
  videos?: FileRecord[];
  announcements?: FileRecord[];
  accountList?: RaiseAccount[];
}

export interface NamedValue {
  name: string;
  value: string;
}

/** A section at the foot of the detail; `key` is a value of `productTailType` and decides what `value` holds. */
export interface ProductTailField {
  key: string;
  name: string;
  value?: string | RaiseAccount[];
}

export interface RaiseAccount {
  accountName: string;
  bankName: string;
  accountNo: string;
  relationNo?: string;
  memo?: string;
}
