export type Amount = number | string | null | undefined;

/** What was typed or stored as an amount; 0 for whatever is none. Chinese keyboards may type the digits in full width. */
export function parseAmount(text: Amount): number {
  const amount = Number(String(text ?? "").normalize("NFKC"));
  return Number.isFinite(amount) && amount > 0 ? amount : 0;
}
