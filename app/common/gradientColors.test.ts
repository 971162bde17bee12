import { expect, it } from "vitest";
import { gradientColors } from "./gradientColors";

it.each([
  [
    ["#000", "#fff", 3],
    ["#000000", "#808080", "#ffffff"],
  ],
  [
    ["#000", "#fff", 3, 2.2],
    ["#000000", "#bababa", "#ffffff"],
  ],
  [
    ["#FF5900", "#007aff", 5],
    ["#ff5900", "#bf6140", "#806a80", "#4072bf", "#007aff"],
  ],
  [
    ["#2179FF0c", "#F00", 2],
    ["#2179ff", "#ff0000"],
  ],
  [["#FF5900", "#007aff", 1], ["#ff5900"]],
  [["#000", "#fff", 0], []],
] as [Parameters<typeof gradientColors>, string[]][])("returns the colours for %j", (args, colors) => {
  expect(gradientColors(...args)).toEqual(colors);
});
