import { Picker } from "./Picker";
import { pickerConfigs } from "./pickerConfigs";
import type { ProductPickerParams } from "./ProductPickerParams";

/** Picks the services that the adviser recommends on a page. */
export class ProductPicker extends Picker<ProductPickerParams> {
  constructor(props: ProductPicker["props"]) {
    super(props, pickerConfigs[props.type]);
  }
}
