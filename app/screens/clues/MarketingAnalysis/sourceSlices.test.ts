/*
 * Checks order, values and names of the slices with four sources, one of an unknown kind.
 */
import { expect, it } from "vitest";
import { type SourceCount, sourceSlices } from "./sourceSlices";

it("sorts the slices by the shown count, then by visits, and names unknown kinds 其他", () => {
  const sources = [
    { realm: "PRODUCT", accessCount: 5, userCount: 1 },
    { realm: "UNHEARD_OF", accessCount: 1, userCount: 1 },
    { realm: "POSTER", accessCount: 2, userCount: 3 },
    { realm: "HEADLINE", accessCount: 3, userCount: 2 },
  ];
  const read = (count: SourceCount) => sourceSlices(sources, count).map(({ name, value }) => `${name}${value}`);
  expect(read("accessCount")).toEqual(["其他1", "精品海报2", "财经早报3", "产品5"]);
  // 其他 and 产品 tie with one visitor each, so their visits, 1 and 5, decide which comes first.
  expect(read("userCount")).toEqual(["其他1", "产品1", "财经早报2", "精品海报3"]);
});
