import type { Id } from "@/net/records/Id";

export interface PickingSeveral {
  addLeads: true;
  /** Already recommended: they can't be picked, and count towards the limit. */
  ids?: readonly Id[];
  /** Picked when the screen opens. */
  selectProductIds?: readonly Id[];
  isInsuraceProduct?: boolean;
}

export interface PickingOne {
  addLeads?: false;
  /** Picked when the screen opens. */
  id?: Id;
}

export type OlderProductPickerParams = PickingSeveral | PickingOne;
