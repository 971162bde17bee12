/*
 * Tests the stored list of recent enterprises: its order, its limit of five, and how codes are
 * matched.
 */
import { beforeEach, expect, it } from "vitest";
import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { entStorage } from "./entStorage";

const enterprise = (shortCode: string, fullName = shortCode) => ({ shortCode, fullName }) as EnterpriseInfo;

beforeEach(() => localStorage.clear());

it("is empty before the first sign-in", async () => {
  expect([await entStorage.list(), await entStorage.getDefault(), await entStorage.getByCode("A")]).toEqual([[], null, null]);
});

it("keeps the last five enterprises, the latest first", async () => {
  // Each push is awaited, so the order is certain. The sixth, F, drops A, the oldest.
  for (const code of ["A", "B", "C", "D", "E", "F"]) await entStorage.push(enterprise(code));
  expect((await entStorage.list()).map(({ shortCode }) => shortCode)).toEqual(["F", "E", "D", "C", "B"]);
  expect(await entStorage.getDefault()).toEqual(enterprise("F"));
});

it("treats codes that only differ in letter case as the same enterprise", async () => {
  await entStorage.push(enterprise("TavixA", "old"));
  await entStorage.push(enterprise("B"));
  // Replaces the entry stored as `TavixA` and moves it ahead of B, so two entries remain, with the
  // new spelling and name.
  await entStorage.push(enterprise("TAVIXA", "new"));
  expect(await entStorage.list()).toEqual([enterprise("TAVIXA", "new"), enterprise("B")]);
  expect(await entStorage.getByCode("tavixa")).toEqual(enterprise("TAVIXA", "new"));
});
