import { productType } from "../enumType/products";

export interface LayoutField {
  fieldCode: string;
  fieldKey: string;
  fieldName?: string;
}

/** The fields that the figures are made of. The server may send null for a missing one. */
export interface ProductFields {
  name?: string;
  property?: number;
  categoryProperty?: number;
  annualReturn?: string | number;
  minAmount?: string | number;
  currencyUnit?: string | null;
  termType?: string | number;
  term?: string | number;
  returnDate?: string | number;
  netValue?: string | number;
  netValueDate?: string | number;
  /** The fields that the enterprise's layout shows, and their values by `fieldKey`. */
  layoutStyleFieldVos?: LayoutField[];
  dataJson?: Record<string, unknown> | null;
  headerFields?: { name?: string; value?: unknown }[];
}

/** The values, and their labels in the same order. */
export type ProductFigures = [values: string[], labels: string[]];

export const typeOf = ({ property, categoryProperty }: ProductFields) => property || categoryProperty;

/** True for products that show their net value instead of a return. */
export const isFund = (product: ProductFields) =>
  typeOf(product) === productType.SECURITY_PRIVATE_FUND || typeOf(product) === productType.PUBLIC_FUND;

export const endsOnDate = ({ termType }: ProductFields) => Number(termType) === 1;

export const netValueLabel = ({ netValueDate }: ProductFields) => `净值(${netValueDate || "-"}更新)`;
