/*
 * Tests the signed-in adviser's record, both as stored and as held in `context`.
 */
import { beforeEach, expect, it } from "vitest";
import type { User } from "@/common/User";
import { userStorage } from "./userStorage";

const adviser = { token: "t1", name1: "key", name: "张三" } as User;

// This empties only the storage; `context` stays until `getUser` finds a different record or
// another call replaces it.
beforeEach(() => localStorage.clear());

it("keeps the stored token when the new record has none", async () => {
  await userStorage.saveUser(adviser);
  // An undefined token makes `saveUser` read the stored one first, so t1 survives while the name
  // changes.
  await userStorage.saveUser({ ...adviser, token: undefined, name: "李四" });
  expect(await userStorage.getUser()).toEqual({ ...adviser, name: "李四" });
  expect(userStorage.context).toEqual({ ...adviser, name: "李四" });
  await userStorage.saveUser({ ...adviser, token: "t2" });
  expect(await userStorage.getUserToken()).toBe("t2");
});

it("returns no token and no app key while nobody is signed in", async () => {
  await userStorage.saveUser(adviser);
  await userStorage.deleteUser();
  expect(userStorage.context).toBeNull();
  expect([await userStorage.getUser(), await userStorage.getUserToken(), await userStorage.getUserAppKey()]).toEqual([null, null, null]);
});
