// @vitest-environment node
import { expect, it } from "vitest";
import { seed } from ".";
import { nextId } from "./nextId";

const kinds = [
  "customers",
  "reminders",
  "communications",
  "assetPlans",
  "bankCards",
  "attachments",
  "ownerEntries",
  "playRecords",
] as const;

it.each(kinds)("never uses the id of deleted %s again", (kind) => {
  const state = seed();
  const taken = new Set(state[kind].map(({ id }) => id));
  state[kind].length = 0;
  const ids = [nextId(state, kind), nextId(state, kind)];
  expect(ids.filter((id) => taken.has(id))).toEqual([]);
  expect(ids[1]).not.toBe(ids[0]);
});
