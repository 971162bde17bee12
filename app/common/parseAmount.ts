export type Amount = number | string | null | undefined;

/** Parses a typed or stored amount, also with the full-width digits of Chinese keyboards. Returns 0 for anything else. */
export function parseAmount(text: Amount): number {
  const amount = Number(String(text ?? "").normalize("NFKC"));
  return Number.isFinite(amount) && amount > 0 ? amount : 0;
}
