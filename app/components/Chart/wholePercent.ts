/**
 * Converts a share such as 0.237 to a whole percentage such as "23%", without rounding up. `toPrecision` corrects
 * floating-point errors, because 0.29 × 100 is slightly less than 29.
 */
export const wholePercent = (share: number): string => `${Math.trunc(Number((share * 100).toPrecision(12)))}%`;
