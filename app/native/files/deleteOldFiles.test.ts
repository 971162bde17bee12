/*
 * Calls the cleanup three times against fake database requests that stay pending until the test
 * fires their event; only the second one succeeds, so the third call deletes nothing.
 */
import { expect, it, vi } from "vitest";
import { deleteOldFiles } from "./deleteOldFiles";

it("deletes the old database until that has succeeded once", async () => {
  const requests: EventTarget[] = [];
  const deleteDatabase = vi.fn<(name: string) => EventTarget>(() => requests[requests.push(new EventTarget()) - 1]!);
  vi.stubGlobal("indexedDB", { deleteDatabase });
  await deleteOldFiles();
  await deleteOldFiles();
  requests[1]!.dispatchEvent(new Event("success"));
  await deleteOldFiles();
  expect(deleteDatabase.mock.calls).toEqual([["tavix"], ["tavix"]]);
});
