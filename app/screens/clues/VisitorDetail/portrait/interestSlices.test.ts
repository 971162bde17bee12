/*
 * Checks how raw tags become slices: their order, which are dropped, and when the smallest are
 * combined. Most cases compare only the names, joined into one string.
 */
import { expect, it } from "vitest";
import { PieTheme } from "@/components/Pie/PieTheme";
import { interestSlices } from "./interestSlices";

/**
 * Names each topic by its place in the input, so the expected names show how the topics were
 * moved.
 */
const textOf = (weights: unknown[]) => JSON.stringify(weights.map((weight, index) => ({ tag: `第${index + 1}类`, weight })));

const twelve = [0.2, 0.15, 0.1, 0.1, 0.1, 0.1, 0.05, 0.05, 0.05, 0.05, 0.03, 0.02];

// With a thirteenth weight of 0.1, eleven topics stay and the last two add up to 0.03 + 0.02 =
// 0.05. That equals the topics before it, and as sorting keeps the order of equals, "其他" remains
// last.
it.each<[what: string, tags: unknown, names: string]>([
  ["the greatest first", textOf([0.2, 0.5, 0.3]), "第2类 第3类 第1类"],
  ["no slice for a weight that is zero, negative or malformed", textOf([0.4, 0, null, "viel", "0.6", -1]), "第5类 第1类"],
  ["up to twelve topics, each with a slice", textOf(twelve), "第1类 第2类 第3类 第4类 第5类 第6类 第7类 第8类 第9类 第10类 第11类 第12类"],
  [
    "the smallest of more topics combined, sorted by their sum",
    textOf([...twelve, 0.1]),
    "第1类 第2类 第3类 第4类 第5类 第6类 第13类 第7类 第8类 第9类 第10类 其他",
  ],
  ["an object instead of a list", '{"tag":"基金"}', ""],
  ["malformed JSON", "[", ""],
  ["no value", null, ""],
])("divides the donut: %s", (_what, tags, names) => {
  expect(
    interestSlices(tags)
      .map(({ name }) => name)
      .join(" "),
  ).toBe(names);
});

it("colours 其他 by its position if it is greater than others", () => {
  // Of these 15 topics, 0.3 and ten of 0.05 are kept. The other four add up to 0.2, which puts
  // "其他" second and gives it the second colour.
  const slices = interestSlices(textOf([0.3, ...Array.from({ length: 14 }, () => 0.05)]));
  expect(slices).toHaveLength(12);
  expect(slices[1]).toEqual({ name: "其他", value: expect.closeTo(0.2), color: PieTheme.colors[1] });
});
