import { asArray } from "@/common/asArray";
import { enumType } from "@/common/enumType";
import { safeParse } from "@/common/safeParse";
import type { ChartSlice } from "@/components/Chart/Donut";
import { PieTheme } from "@/components/Pie/PieTheme";
import type { ClueSource } from "@/net/records/MarketingStatistics";

/** Looks, or the people who looked. */
export type SourceCount = "accessCount" | "userCount";

/** By what was shared: the fewest first, equally many people in the order of their looks. A colour belongs to a place, not to a source. */
export function sourceSlices(sources: readonly ClueSource[] | undefined, count: SourceCount): ChartSlice[] {
  return ascending(ascending(asArray(sources), "accessCount"), count).map((source, index) => ({
    name: enumType.PIE_TYPE_ENUMS[source.realm] || enumType.TrackType[source.realm] || "其他",
    value: countOf(source, count),
    color: PieTheme.colors[index % PieTheme.colors.length]!,
  }));
}

const countOf = (source: ClueSource, count: SourceCount) => safeParse.number(source[count]) ?? 0;

const ascending = (sources: readonly ClueSource[], count: SourceCount) => sources.toSorted((a, b) => countOf(a, count) - countOf(b, count));
