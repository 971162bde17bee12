import { reservationType } from "../enumType/reservations";

const { unit: units, currency: currencies } = reservationType;

/** "1.500" gives "1.5", "2.000" gives "2". */
export function retainedSignificantDecimal(text: string): string {
  return text.replace(/\.(\d*[1-9])?0*$/, (_tail, kept?: string) => (kept ? `.${kept}` : ""));
}

/** The unit that a reservation's amount is shown with. */
export function formatUnit({ unit, currency }: { unit?: unknown; currency?: number | string }): string {
  if (unit === units.WAN_YUAN) return "万元";
  if (unit === units.WAN_CURRENCY) return `万${currencies[currency ?? ""] ?? ""}`;
  return "元";
}

/** "9999元", but "2.3456万元". No amount, and 0, give the empty text. */
export function getAmount(amount: number | string | null | undefined, unit = "元"): string {
  const value = Number(amount);
  if (!value) return "";
  return value > 9999 ? `${Number((value / 10000).toFixed(4))}万${unit}` : `${amount}${unit}`;
}
