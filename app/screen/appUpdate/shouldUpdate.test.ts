/*
 * Compares pairs of versions, some of unequal length or malformed.
 */
import { expect, it } from "vitest";
import { shouldUpdate } from "./shouldUpdate";

// In "3.x.7" the middle part is skipped, so 8 against 7 decides. "4" has no point and counts as 0.
it.each([
  ["3.2.7", "3.2.10", true],
  ["3.2.7", "3.2.6", false],
  ["3.10.0", "3.9.9", false],
  ["3.2.7", "3.2.7.0", false],
  ["3.2", "3.2.1", true],
  ["3.2.7", "4", false],
  ["3", "3.0.1", true],
  ["3.x.7", "3.9.8", true],
  ["3.2.7", "", false],
  ["3.2.7", undefined, false],
  ["3.2.7", 4, false],
])("from %s to %s: %s", (local, server, isNewer) => {
  expect(shouldUpdate(local, server)).toBe(isNewer);
});
