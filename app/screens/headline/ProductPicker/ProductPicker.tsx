import { Screen } from "@/uiKit";
import type { ProductPickerParams } from "./ProductPickerParams";

/** Picks the services that the adviser recommends somewhere, and saves the choice. */
export class ProductPicker extends Screen<ProductPickerParams> {}
