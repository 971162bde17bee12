import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";

interface PickingSeveral {
  addLeads: true;
  /** Already recommended: they can't be picked, and count towards the limit. */
  ids?: readonly Id[];
  /** Picked when the screen opens. */
  selectProductIds?: readonly Id[];
  isInsuraceProduct?: boolean;
  callback?: (ids: Id[]) => void;
}

interface PickingOne {
  addLeads?: false;
  id?: Id;
  callback?: (id: Id) => void;
}

export type OlderProductPickerParams = PickingSeveral | PickingOne;

/** Picks services from one plain list. */
export class OlderProductPicker extends Screen<OlderProductPickerParams> {}
