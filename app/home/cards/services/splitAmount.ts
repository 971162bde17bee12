import { splitNumAndUnit } from "@/common/splitNumAndUnit";
import type { AmountPair } from "./ServiceItem";

/** A given unit counts more than what follows the figure. Without a figure in front there is no amount. */
export function splitAmount(amount: string | number | null | undefined, unit?: string | null): AmountPair {
  const parts = splitNumAndUnit(String(amount ?? ""));
  return { value: Number(parts?.number) || 0, unit: unit || (parts?.unit ?? "") };
}
