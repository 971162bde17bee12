import { expect, it } from "vitest";
import { nextStep } from "./nextStep";

it.each([
  [undefined, 1, "authentication"],
  [0, 1, "authentication"],
  ["0", 0, "authentication"],
  [1, 0, "review"],
  [1, 99, "review"],
  ["1", "1", "app"],
  [1, 5, "app"],
  [1, 2, undefined],
  [1, 3, undefined],
  [1, 4, undefined],
])("identity %s and status %s lead to %s", (identifiedAuth, status, step) => {
  expect(nextStep({ identifiedAuth, status })).toBe(step);
});
