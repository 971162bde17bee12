import { asString } from "../asString";
import { layoutFieldText } from "./layoutFieldText";
import type { LayoutField } from "./ProductFields";

const slots = ["title", "stress_one", "stress_two", "assist_one", "assist_two", "assist_three", "long_field"] as const;

/** A place that a layout can fill. */
export type SlotCode = (typeof slots)[number];

interface Slot {
  name?: string;
  /** Empty where the product has none. */
  value: string;
}

/** What a layout shows of a product, and the product's state. */
export interface LayoutSlots extends Partial<Record<SlotCode, Slot>> {
  /** An index into the texts of `enumType.product`. */
  status: number;
  statusStr: string;
}

/** Fills the slots that the layout names with the product's values. Of two fields for the same slot the later one counts. */
export function layoutfieldsParse(fields: readonly LayoutField[], data: Record<string, unknown>): LayoutSlots {
  const filled: LayoutSlots = { status: Number(data.status ?? 0), statusStr: asString(data.statusStr) ?? "" };
  for (const { fieldCode, fieldKey, fieldName } of fields) {
    const slot = slots.find((one) => one === fieldCode);
    if (slot) filled[slot] = { name: fieldName, value: layoutFieldText(fieldKey, data) };
  }
  return filled;
}
