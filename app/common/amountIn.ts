/** The amount that was typed; 0 for whatever is none. Chinese keyboards may type the digits in full width. */
export function amountIn(typed: string): number {
  const amount = Number(typed.normalize("NFKC"));
  return Number.isFinite(amount) && amount > 0 ? amount : 0;
}
