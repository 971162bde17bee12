const units = ["B", "KB", "MB", "GB"];

/** Changes to the next larger unit from a tenth of that unit on, so 200,000 bytes are "0.19MB". */
export function bytesToSize(bytes: number | string): string {
  let size = Number.parseInt(String(bytes), 10) || 0;
  let unit = 0;
  while (size >= 102.4 && unit < units.length - 1) {
    size /= 1024;
    unit += 1;
  }
  return size.toFixed(2).replace(".00", "") + units[unit];
}

/** Returns "2,345,678.13" for "2345678.125", and "0.00" for anything that isn't a number. */
export function formatCurrency(amount: number | string | null | undefined): string {
  const value = Number(String(amount ?? "").replace(/[$,]/g, ""));
  const magnitude = Number.isFinite(value) ? Math.abs(value) : 0;
  // 1.005 is stored as a slightly lower number. The small addend makes it round up nevertheless.
  const cents = Math.floor(magnitude * 100 + 0.50000000001);
  const whole = String(Math.floor(cents / 100)).replace(/\B(?=(\d{3})+$)/g, ",");
  return `${value < 0 ? "-" : ""}${whole}.${twoDigits(cents % 100)}`;
}

/** Returns "07" for 7. */
export const twoDigits = (value: number) => String(value).padStart(2, "0");
