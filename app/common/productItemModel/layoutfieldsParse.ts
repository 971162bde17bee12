import { asString } from "../outsideValues";
import { layoutFieldText } from "./layoutFieldText";
import type { LayoutField } from "./ProductFields";

const slots = ["title", "stress_one", "stress_two", "assist_one", "assist_two", "assist_three", "long_field"] as const;

/** A place on a product's card or page. The enterprise's layout says which field of the product it shows. */
export type SlotCode = (typeof slots)[number];

interface Slot {
  name?: string;
  /** Empty if the product has no value. */
  value: string;
}

/** The texts that a layout shows for a product, and the product's state. */
export interface LayoutSlots extends Partial<Record<SlotCode, Slot>> {
  /** An index into `enumType.product.status`. */
  status: number;
  statusStr: string;
}

/** Fills the layout's slots with the product's values. If two fields have the same slot, the later one is used. */
export function layoutfieldsParse(fields: readonly LayoutField[], data: Record<string, unknown>): LayoutSlots {
  const filled: LayoutSlots = { status: Number(data.status ?? 0), statusStr: asString(data.statusStr) ?? "" };
  for (const { fieldCode, fieldKey, fieldName } of fields) {
    const slot = slots.find((one) => one === fieldCode);
    if (slot) filled[slot] = { name: fieldName, value: layoutFieldText(fieldKey, data) };
  }
  return filled;
}
