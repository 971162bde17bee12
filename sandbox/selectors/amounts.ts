const WAN = 10_000;

export const inYuan = (wan: number): number => Math.round(wan * WAN);

/** Adds up amounts in 万元. Calculates in whole yuan, because 0.1 + 0.2 isn't exactly 0.3. */
export const totalOf = (amounts: number[]): number => amounts.reduce((sum, amount) => sum + inYuan(amount), 0) / WAN;

/** Rounds an amount in 万元 to two decimals, or to whole yuan if it is below 1. */
export const rounded = (wan: number): number => Number(wan.toFixed(wan < 1 ? 4 : 2));

/** Returns an amount with its unit. Amounts below 10,000 yuan are in yuan. */
export const amountText = (wan: number): string => (wan > 0 && wan < 1 ? `${inYuan(wan)}元` : `${rounded(wan)}万元`);

/** Returns the reached part of a target in hundredths of a percent, and 0 if there is no target. */
export const rateOf = (amount: number, target: number): number => (target > 0 ? Math.round((amount / target) * 10_000) : 0);

export const percentOf = (amount: number, target: number): number => rateOf(amount, target) / 100;

/**
 * Returns the share of each count in percent, with one decimal. Rounds the running total instead of each share, so that the
 * shares add up to exactly 100.
 */
export function sharesInPercent(counts: number[]): number[] {
  const sum = (some: number[]) => some.reduce((total, count) => total + count, 0);
  const ends = counts.map((_, index) => Math.round((1000 * sum(counts.slice(0, index + 1))) / (sum(counts) || 1)));
  return ends.map((end, index) => (end - (ends[index - 1] ?? 0)) / 10);
}

export const rateText = (amount: number, target: number): string => `${percentOf(amount, target).toFixed(2)}%`;
