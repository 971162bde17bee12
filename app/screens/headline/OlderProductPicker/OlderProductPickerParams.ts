import type { Id } from "@/net/records/Id";

export interface PickingSeveral {
  addLeads: true;
  /** The products that are already recommended. They stay selected, and count towards the limit. */
  ids?: readonly Id[];
  /** Other products that are selected when the screen opens. The adviser can deselect them. */
  selectProductIds?: readonly Id[];
  isInsuraceProduct?: boolean;
}

export interface PickingOne {
  addLeads?: false;
  /** The product that is selected when the screen opens. */
  id?: Id;
}

export type OlderProductPickerParams = PickingSeveral | PickingOne;
