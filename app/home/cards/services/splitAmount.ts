import type { AmountPair } from "./ServiceItem";

/** A given unit counts more than what follows the figure. Without a figure in front there is no amount. */
export function splitAmount(amount: string | number | null | undefined, unit?: string | null): AmountPair {
  const [, figure, rest] = /^([\d.]*)(.*)$/s.exec(String(amount ?? "")) as unknown as [string, string, string];
  return { value: Number(figure) || 0, unit: unit || (figure && rest) };
}
