import { parseAmount, type Amount } from "@/common/parseAmount";

/** Shares are counted in basis points, hundredths of a percent: as fractions, 33.33 + 33.33 + 33.34 doesn't make 100. */
export const TOTAL_POINTS = 100_00;

export const pointsOf = (percent: Amount): number => Math.round(parseAmount(percent) * 100);

/** What no category takes yet; below 0 when they take more than there is. */
export const leftPoints = (categories: readonly { ratio: Amount }[]): number =>
  categories.reduce((left, { ratio }) => left - pointsOf(ratio), TOTAL_POINTS);

/** A share of so many 万元, in whole yuan: a basis point of 1万元 is 1元. */
export const yuanOf = (totalAmount: Amount, points: number): number => Math.round(parseAmount(totalAmount) * points);

/** Whole yuan as 万元 with two decimals. */
export const inTenThousands = (yuan: number): string => (Math.round(yuan / 100) / 100).toFixed(2);
