/**
 * Returns a share of 1 in whole per cent, without rounding up: 0.237 gives "23%". `toPrecision` corrects floating-point
 * errors, because 0.29 × 100 is slightly less than 29.
 */
export const wholePercent = (share: number): string => `${Math.trunc(Number((share * 100).toPrecision(12)))}%`;
