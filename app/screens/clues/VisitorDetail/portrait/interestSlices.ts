import { asNumber } from "@/common/outsideValues";
import type { ChartSlice } from "@/components/Chart/Donut";
import { PieTheme } from "@/components/Pie/PieTheme";
import { parsePreferences } from "../../parts/parsePreferences";

/** Each slice needs a different colour. */
const MAX_SLICES = PieTheme.colors.length;

const byValue = (one: { value: number }, other: { value: number }) => other.value - one.value;

/**
 * Returns a visitor's interests, the greatest first. If there are more interests than colours, the smallest are combined as
 * "其他".
 */
export function interestSlices(tags: unknown): ChartSlice[] {
  const topics = parsePreferences(tags)
    .map(({ name = "-", weight }) => ({ name, value: asNumber(weight) ?? 0 }))
    .toSorted(byValue);
  return combineSmallest(topics)
    .map((topic, index) => ({ ...topic, color: PieTheme.colors[index]! }))
    .filter(({ value }) => value > 0);
}

function combineSmallest(topics: Omit<ChartSlice, "color">[]) {
  if (topics.length <= MAX_SLICES) return topics;
  const others = topics.slice(MAX_SLICES - 1).reduce((sum, { value }) => sum + value, 0);
  return [...topics.slice(0, MAX_SLICES - 1), { name: "其他", value: others }].toSorted(byValue);
}
