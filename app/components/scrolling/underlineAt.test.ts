import { expect, it } from "vitest";
import { underlineAt } from "./underlineAt";

// Centres at 50, 140 and 250; the underline is 20 wide at rest.
const tabs = [
  { left: 10, width: 80 },
  { left: 90, width: 100 },
  { left: 190, width: 120 },
];

it.each([
  ["at rest", 0, { left: 40, width: 20 }],
  ["a quarter of the way: the end runs ahead", 0.25, { left: 40, width: 65 }],
  ["half-way: it reaches from tab to tab", 0.5, { left: 40, width: 110 }],
  ["three quarters: the start follows", 0.75, { left: 85, width: 65 }],
  ["on the last tab", 2, { left: 240, width: 20 }],
  ["pulled beyond the last tab", 2.1, undefined],
  ["pulled beyond the first", -0.1, undefined],
])("lies under the tabs as the finger moves: %s", (_, position, span) => {
  expect(underlineAt(position, tabs, 20)).toEqual(span);
});

it("has no place before there are tabs", () => {
  expect(underlineAt(0, [], 20)).toBeUndefined();
});
