import { productType } from "../enumType/products";

export interface LayoutField {
  fieldCode: string;
  fieldKey: string;
  fieldName?: string;
}

/** What the figures are taken from. The server writes a missing field as null as well. */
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

/** The values and their labels, side by side. */
export type ProductFigures = [values: string[], labels: string[]];

export const typeOf = ({ property, categoryProperty }: ProductFields) => property || categoryProperty;

/** The net value stands in for the return of these. */
export const isFund = (product: ProductFields) =>
  typeOf(product) === productType.SECURITY_PRIVATE_FUND || typeOf(product) === productType.PUBLIC_FUND;

export const endsOnDate = ({ termType }: ProductFields) => Number(termType) === 1;

export const netValueLabel = ({ netValueDate }: ProductFields) => `净值(${netValueDate || "-"}更新)`;
