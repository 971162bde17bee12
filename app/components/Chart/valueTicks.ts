/**
 * The numbers along a value axis: `steps` equal steps that hold all values and have zero among their
 * ends. A step is a multiple of `unit`.
 */
export function valueTicks(values: readonly number[], steps: number, unit = 1): number[] {
  const low = Math.min(0, ...values);
  const high = Math.max(0, ...values);
  // With zero in the middle, each side may leave a part of its outermost step free.
  const filled = low < 0 && high > 0 ? steps - 1 : steps;
  const step = unit * Math.max(1, Math.ceil((high - low) / (filled * unit)));
  const bottom = Math.floor(low / step) * step;
  return Array.from({ length: steps + 1 }, (_, index) => bottom + index * step);
}

const shortened = new Intl.NumberFormat("zh-CN", { notation: "compact", maximumSignificantDigits: 3 });

/** What has more than five digits is written in 万 and 亿, to fit beside the axis. */
export function tickLabels(ticks: readonly number[]): string[] {
  const isLong = ticks.some((tick) => Math.abs(tick) >= 100_000);
  return ticks.map((tick) => (isLong ? shortened.format(tick) : String(tick)));
}
