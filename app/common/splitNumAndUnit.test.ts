import { expect, it } from "vitest";
import { splitNumAndUnit } from "./splitNumAndUnit";

it.each([
  ["84.25万元", { number: "84.25", unit: "万元" }],
  ["120", { number: "120", unit: "" }],
  ["暂无", undefined],
  [undefined, undefined],
])("splits %s into its number and its unit", (text, parts) => expect(splitNumAndUnit(text)).toEqual(parts));
