import type { Id } from "./Id";

/** A list row of a layout-configured product, whose lists and details are laid out on the server. */
export interface ConfiguredProduct {
  no: string;
  /** The values by field key. The display text of a value has the same key followed by "Str". */
  objContent: Record<string, unknown>;
}

/** All data of a layout-configured product, for its detail page and the reservation form. */
export interface ConfiguredProductDetail {
  no?: string;
  id?: Id;
  templateId?: Id;
  name?: string;
  /** 1 while the product is released. */
  releaseStatus?: number;
  /** 1 if the adviser may share it with customers. */
  advisorShareConfig?: number;
  watermark?: boolean | number;
  canReservationStatus?: boolean | number;
  /** The amount that can still be reserved. 0 closes reservations. If it is missing, there is no limit. */
  totalReservedAmount?: number;
  /** The number of customers who can still reserve. 0 closes reservations. */
  reserveTotalPeople?: number;
  minAmount?: number;
  property?: number;
  currencyUnit?: string;
  unitTypeStr?: string;
  riskValue?: number;
  riskLevel?: number;
  riskEvaluation?: number | boolean;
}

/** The values of the requested fields, by field key. */
export interface ConfiguredProductAbstract extends Record<string, unknown> {
  status?: number;
  statusStr?: string;
}
