import { safeParse } from "@/common/safeParse";
import type { ChartSlice } from "@/components/Chart/Donut";
import { PieTheme } from "@/components/Pie/PieTheme";
import { parsePreferences } from "../../parts/parsePreferences";

/** Each slice has a colour of its own. */
const MAX_SLICES = PieTheme.colors.length;

const byValue = (one: { value: number }, other: { value: number }) => other.value - one.value;

/** A visitor's interests, the greatest first. Where there are more than a donut can tell apart, the least are "其他" together. */
export function interestSlices(tags: unknown): ChartSlice[] {
  const topics = parsePreferences(tags)
    .map(({ name = "-", weight }) => ({ name, value: safeParse.number(weight) ?? 0 }))
    .toSorted(byValue);
  return gathered(topics)
    .map((topic, index) => ({ ...topic, color: PieTheme.colors[index]! }))
    .filter(({ value }) => value > 0);
}

function gathered(topics: Omit<ChartSlice, "color">[]) {
  if (topics.length <= MAX_SLICES) return topics;
  const others = topics.slice(MAX_SLICES - 1).reduce((sum, { value }) => sum + value, 0);
  return [...topics.slice(0, MAX_SLICES - 1), { name: "其他", value: others }].toSorted(byValue);
}
