import { MAX_VISITORS, rankSort, type MedalTier } from "./rankSort";

const tierOf = (total: number): MedalTier | undefined =>
  total < MAX_VISITORS ? rankSort.findLast(({ visitors }) => total >= visitors) : undefined;

/**
 * Returns the medal to announce for a total number of visitors, or undefined if its tier is the same as for `rewarded`, the
 * total of the last announcement. The caller stores the new total under `STORAGE_GLOBAL_RANK_ACHIEVEMENT`.
 */
export function medalFor(total: number, rewarded?: number | null): MedalTier | undefined {
  const tier = tierOf(total);
  return tier === tierOf(rewarded ?? 0) ? undefined : tier;
}
