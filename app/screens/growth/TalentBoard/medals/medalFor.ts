import { MAX_VISITORS, rankSort, type MedalTier } from "./rankSort";

const tierOf = (total: number): MedalTier | undefined =>
  total < MAX_VISITORS ? rankSort.findLast(({ visitors }) => total >= visitors) : undefined;

/**
 * Returns the medal for a total number of visitors, or undefined if there is no new medal to announce. `rewarded` is the total at
 * the last announcement, which the caller stores.
 */
export function medalFor(total: number, rewarded?: number | null): MedalTier | undefined {
  const tier = tierOf(total);
  return tier === tierOf(rewarded ?? 0) ? undefined : tier;
}
