import { enumType } from "@/common/enumType";
import { listOf } from "@/common/listOf";
import { untrusted } from "@/common/untrusted";
import type { ChartSlice } from "@/components/Chart/Donut";
import { PieTheme } from "@/components/Pie/PieTheme";
import type { ClueSource } from "@/net/records/MarketingStatistics";

/** Looks, or the people who looked, by what was shared. */
export type SourceView = "access" | "user";

/** The fewest first in both views. A colour belongs to a place, not to a source. */
export function sourceSlices(sources?: readonly ClueSource[]): Record<SourceView, ChartSlice[]> {
  const byLooks = ascending(listOf(sources), "accessCount");
  return { access: slicesOf(byLooks, "accessCount"), user: slicesOf(ascending(byLooks, "userCount"), "userCount") };
}

type Count = "accessCount" | "userCount";

const countOf = (source: ClueSource, count: Count) => untrusted.number(source[count]) ?? 0;

const ascending = (sources: readonly ClueSource[], count: Count) => sources.toSorted((a, b) => countOf(a, count) - countOf(b, count));

const slicesOf = (sources: readonly ClueSource[], count: Count) =>
  sources.map((source, index) => ({
    name: enumType.PIE_TYPE_ENUMS[source.realm] ?? "",
    value: countOf(source, count),
    color: PieTheme.colors[index % PieTheme.colors.length]!,
  }));
