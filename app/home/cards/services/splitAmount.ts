import { splitNumAndUnit } from "@/common/splitNumAndUnit";
import type { AmountPair } from "./ServiceItem";

/** Splits an amount. `unit` takes precedence over the unit in the text. The value is 0 if the text doesn't start with a number. */
export function splitAmount(amount: string | number | null | undefined, unit?: string | null): AmountPair {
  const parts = splitNumAndUnit(String(amount ?? ""));
  return { value: Number(parts?.number) || 0, unit: unit || (parts?.unit ?? "") };
}
