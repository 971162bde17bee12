/**
 * Returns the numbers on a value axis, which divide it into `steps` equal steps. The axis covers all values and 0, and
 * each step is a multiple of `unit`.
 */
export function valueTicks(values: readonly number[], steps: number, unit = 1): number[] {
  const low = Math.min(0, ...values);
  const high = Math.max(0, ...values);
  // If there are values above and below 0, the highest and the lowest step may both be partly empty. Therefore all
  // values must fit into one step less.
  const filled = low < 0 && high > 0 ? steps - 1 : steps;
  const step = unit * Math.max(1, Math.ceil((high - low) / (filled * unit)));
  const bottom = Math.floor(low / step) * step;
  return Array.from({ length: steps + 1 }, (_, index) => bottom + index * step);
}

const shortened = new Intl.NumberFormat("zh-CN", { notation: "compact", maximumSignificantDigits: 3 });

/** If a number has more than five digits, all are written with 万 or 亿, so that they fit beside the axis. */
export function tickLabels(ticks: readonly number[]): string[] {
  const isLong = ticks.some((tick) => Math.abs(tick) >= 100_000);
  return ticks.map((tick) => (isLong ? shortened.format(tick) : String(tick)));
}
