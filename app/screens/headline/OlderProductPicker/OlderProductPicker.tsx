/*
 * Connects the general `Picker` to one of three configurations. The parameters decide which: one
 * product, insurances below an article, or recommended products.
 */
import { Picker } from "../ProductPicker/Picker";
import type { PickerConfig } from "../ProductPicker/Picker";
import type { OlderProductPickerParams } from "./OlderProductPickerParams";
import { articleInsurances, recommended, single } from "./pickerConfigs";

/** Picks services from a list without categories. */
export class OlderProductPicker extends Picker<OlderProductPickerParams> {
  /**
   * The configuration is chosen once for each instance, from the props at construction.
   */
  constructor(props: OlderProductPicker["props"]) {
    super(props, configFor(props));
  }
}

function configFor(params: OlderProductPickerParams): PickerConfig<OlderProductPickerParams> {
  if (!params.addLeads) return single;
  return params.isInsuraceProduct ? articleInsurances : recommended;
}
