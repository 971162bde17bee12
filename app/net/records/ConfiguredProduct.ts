import type { Id } from "./Id";

/** A row of the products whose lists and details are laid out on the server. */
export interface ConfiguredProduct {
  no: string;
  /** The values by field key; a display text stands under the key followed by "Str". */
  objContent: Record<string, unknown>;
}

/** The whole of such a product, as its detail and the reservation form read it. */
export interface ConfiguredProductDetail {
  no?: string;
  id?: Id;
  templateId?: Id;
  name?: string;
  /** 1 while the product is released. */
  releaseStatus?: number;
  /** 1: the adviser may share it with customers. */
  advisorShareConfig?: number;
  watermark?: boolean | number;
  canReservationStatus?: boolean | number;
  /** What may still be reserved; 0 closes reservations, nothing sets no limit. */
  totalReservedAmount?: number;
  /** How many may still reserve; 0 closes reservations. */
  reserveTotalPeople?: number;
  minAmount?: number;
  property?: number;
  currencyUnit?: string;
  unitTypeStr?: string;
  riskValue?: number;
  riskLevel?: number;
  riskEvaluation?: number | boolean;
}

/** The values that the asked fields name, by field key. */
export interface ConfiguredProductAbstract extends Record<string, unknown> {
  status?: number;
  statusStr?: string;
}
