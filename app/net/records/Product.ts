import type { DateValue } from "./DateValue";
import type { FileRecord } from "./FileRecord";
import type { Id } from "./Id";

/**
 * An investment product of the classic kind. A list row contains the names and the figures, a detail the rest. Which of the
 * detail's fields are set depends on `newTemplate`.
 */
export interface Product {
  id: Id;
  /** The product's id in shares and visits. */
  outId?: string;
  /** The number of a layout-configured product, in lists that mix the families. */
  no?: string;
  templateId?: Id;
  name: string;
  /** A value of `productFirstProperty`. */
  firstProperty?: number;
  /** A value of `productType`, like `categoryProperty`. Some lists contain only one of the two fields. */
  property?: number;
  categoryProperty?: number;
  /** The product's name, category and review. These three fields are only in the results of the product search. */
  productName?: string;
  productCategoryName?: string;
  productLightSpot?: string;
  /** 0 for the older template. Any other value, or none, means the new template. */
  newTemplate?: number;

  /** 0 announced, 1 raising, 2 closed, 3 settled. */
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
  /** 1 if the adviser may share it. */
  shareStatus?: number;
  /** 1 if there is marketing copy. */
  salesMarketingStatus?: number;
  productMarketingCopy?: string;
  /** Set while reservations are open. The spelling is the server's. */
  canReseve?: number | boolean;
  advisorShareConfig?: number;
  /** Bits: 1 for a WeChat friend, 2 for the WeChat moments. */
  shareConfigValue?: number;
  calInterestShow?: number | boolean;
  /** The risk levels of the customers who may buy the product, as bits of `customerRiskLevel`. 0 means everyone. */
  riskValue?: number;
  /** The product's risk on the newer scale, from 1 to 5. */
  riskLevel?: number;
  riskEvaluation?: number | boolean;

  /** Only in the new template. The first field is the headline, the next three are shown below it. */
  headerFields?: NamedValue[];
  bodyFields?: NamedValue[];
  /** The value of the field "repayType" is loaded with `getRepayType`. */
  detailFields?: (NamedValue & { key: string })[];
  tailFields?: ProductTailField[];

  /** Only in the older template, like all fields below. */
  riskName?: string;
  /** In percent, like `commissionRate`. */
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

/** A section at the end of the detail. `key` is a value of `productTailType` and determines the form of `value`. */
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
