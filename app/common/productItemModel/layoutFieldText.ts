import { needAddUnitKey } from "../enumType/products";
import { getAmount } from "../objectUtils/amounts";

/** What a layout shows for a field of a product. The server's own text for it, under the key and "Str", comes first. */
export function layoutFieldText(fieldKey: string, data: Record<string, unknown>): string {
  const unit = needAddUnitKey[fieldKey];
  if (unit) return getAmount(Number(data[fieldKey]), unit);
  const value = Object.hasOwn(data, `${fieldKey}Str`) ? data[`${fieldKey}Str`] : data[fieldKey];
  return value ? String(value) : "";
}
