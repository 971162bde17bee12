import { asArray } from "@/common/asArray";
import { enumType } from "@/common/enumType";
import { asNumber } from "@/common/outsideValues";
import type { ChartSlice } from "@/components/Chart/Donut";
import { PieTheme } from "@/components/Pie/PieTheme";
import type { ClueSource } from "@/net/records/MarketingStatistics";

/** The field with the number of visits or of visitors. */
export type SourceCount = "accessCount" | "userCount";

/**
 * Returns a slice for each kind of content, the smallest first. Slices with equally many visitors are sorted by visits.
 * Colours depend on the position, not on the kind.
 */
export function sourceSlices(sources: readonly ClueSource[] | undefined, count: SourceCount): ChartSlice[] {
  return ascending(ascending(asArray(sources), "accessCount"), count).map((source, index) => ({
    name: enumType.PIE_TYPE_ENUMS[source.realm] || enumType.TrackType[source.realm] || "其他",
    value: countOf(source, count),
    color: PieTheme.colors[index % PieTheme.colors.length]!,
  }));
}

const countOf = (source: ClueSource, count: SourceCount) => asNumber(source[count]) ?? 0;

const ascending = (sources: readonly ClueSource[], count: SourceCount) => sources.toSorted((a, b) => countOf(a, count) - countOf(b, count));
