import { expect, it } from "vitest";
import { underlineAt } from "./underlineAt";

// The centres are at 50, 140 and 250. The underline is 20 wide at rest.
const tabs = [
  { left: 10, width: 80 },
  { left: 90, width: 100 },
  { left: 190, width: 120 },
];

it.each([
  ["at rest", 0, { left: 40, width: 20 }],
  ["a quarter of the way: the far end moves ahead", 0.25, { left: 40, width: 65 }],
  ["half of the way: it reaches from tab to tab", 0.5, { left: 40, width: 110 }],
  ["three quarters: the near end follows", 0.75, { left: 85, width: 65 }],
  ["on the last tab", 2, { left: 240, width: 20 }],
  ["swiped beyond the last tab", 2.1, undefined],
  ["swiped beyond the first tab", -0.1, undefined],
])("moves the underline with the swipe: %s", (_, position, span) => {
  expect(underlineAt(position, tabs, 20)).toEqual(span);
});

it("returns undefined without tabs", () => {
  expect(underlineAt(0, [], 20)).toBeUndefined();
});
