/** A share of 1 in whole per cent, cut and not rounded: 0.237 is "23%". 0.29 is "29%", though 0.29 × 100 falls a hair short of it. */
export const wholePercent = (share: number): string => `${Math.trunc(Number((share * 100).toPrecision(12)))}%`;
