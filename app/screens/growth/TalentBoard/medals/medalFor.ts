import { MAX_VISITORS, rankSort, type MedalTier } from "./rankSort";

const tierOf = (total: number): MedalTier | undefined =>
  total < MAX_VISITORS ? rankSort.findLast(({ visitors }) => total >= visitors) : undefined;

/**
 * The medal to announce for all visitors so far: that of another tier than the total that was `rewarded` last.
 * Whoever announces it stores the new total under `STORAGE_GLOBAL_RANK_ACHIEVEMENT`.
 */
export function medalFor(total: number, rewarded?: number | null): MedalTier | undefined {
  const tier = tierOf(total);
  return tier === tierOf(rewarded ?? 0) ? undefined : tier;
}
