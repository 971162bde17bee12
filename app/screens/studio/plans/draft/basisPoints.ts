import { parseAmount, type Amount } from "@/common/parseAmount";

/**
 * The whole plan in basis points (hundredths of a percent). Shares are added up in this unit, because 33.4 + 33.3 + 33.3
 * isn't 100 in floating-point numbers.
 */
export const TOTAL_POINTS = 100_00;

export const pointsOf = (percent: Amount): number => Math.round(parseAmount(percent) * 100);

/** Returns the share that no category takes yet. It is negative if the categories take more than the total. */
export const remainingPoints = (categories: readonly { ratio: Amount }[]): number =>
  categories.reduce((left, { ratio }) => left - pointsOf(ratio), TOTAL_POINTS);

/** Returns the amount of a share in whole yuan. `totalAmount` is in 万元, and a basis point of 1万元 is 1元. */
export const yuanOf = (totalAmount: Amount, points: number): number => Math.round(parseAmount(totalAmount) * points);

/** Formats yuan as 万元 with two decimals. */
export const inTenThousands = (yuan: number): string => (Math.round(yuan / 100) / 100).toFixed(2);
