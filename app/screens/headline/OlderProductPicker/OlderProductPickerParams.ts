import type { Id } from "@/net/records/Id";

export interface PickingSeveral {
  addLeads: true;
  /** Already recommended: they can't be picked, and count towards the limit. */
  ids?: readonly Id[];
  /** Picked when the screen opens. */
  selectProductIds?: readonly Id[];
  isInsuraceProduct?: boolean;
  /** Told the saved choice, and nothing where that has to be read anew. */
  callback?: (ids?: Id[]) => void;
}

export interface PickingOne {
  addLeads?: false;
  /** Picked when the screen opens. */
  id?: Id;
  callback?: (id?: Id) => void;
}

export type OlderProductPickerParams = PickingSeveral | PickingOne;
