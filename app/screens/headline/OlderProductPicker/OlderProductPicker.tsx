import { Picker } from "../ProductPicker/Picker";
import type { PickerCaller } from "../ProductPicker/PickerCaller";
import { articleInsurances, recommended, single } from "./callers";
import type { OlderProductPickerParams } from "./OlderProductPickerParams";

/** Picks services from one plain list. */
export class OlderProductPicker extends Picker<OlderProductPickerParams> {
  constructor(props: OlderProductPicker["props"]) {
    super(props, callerOf(props));
  }
}

function callerOf(params: OlderProductPickerParams): PickerCaller<OlderProductPickerParams> {
  if (!params.addLeads) return single;
  return params.isInsuraceProduct ? articleInsurances : recommended;
}
