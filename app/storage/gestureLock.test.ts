/*
 * Runs the gesture lock's functions against localStorage, with adviser 7 signed in and the pattern
 * 1258 saved before each test. The record's key is built from the signed-in adviser's id, so the
 * sign-in has to come before `saveGesture`, which would otherwise reject.
 */
import { beforeEach, expect, it } from "vitest";
import { signIn } from "@tests/support/screens";
import { countWrongGesture, deleteGesture, isEnableGesture, saveGesture, verifyGesture } from "./gestureLock";
import { userStorage } from "./userStorage";

beforeEach(async () => {
  localStorage.clear();
  await signIn({ id: 7 });
  await saveGesture({ enable: true, password: "1258" });
});

it("belongs to one adviser, stays after a sign-out and doesn't contain the pattern", async () => {
  await signIn({ id: 8 });
  // Adviser 8 has no record, so the lock counts as off and any pattern passes.
  expect([await isEnableGesture(), await verifyGesture("7456")]).toEqual([false, true]);
  await userStorage.deleteUser();
  expect(await isEnableGesture()).toBe(false);
  await expect(deleteGesture()).rejects.toThrow("请重新登录");
  await signIn({ id: 7 });
  expect([await verifyGesture("7456"), await verifyGesture("1258")]).toEqual([false, true]);
  expect(JSON.stringify(localStorage)).not.toContain("1258");
});

it("allows five tries again after a right pattern, a new pattern or the last try", async () => {
  const left = [];
  for (const next of [
    countWrongGesture,
    countWrongGesture,
    () => verifyGesture("1258"),
    ...Array<typeof countWrongGesture>(6).fill(countWrongGesture),
  ]) {
    left.push(await next());
  }
  // The fifth wrong pattern returns 0 and stores 5 % 5 = 0, so the sixth leaves 4 again.
  expect(left).toEqual([4, 3, true, 4, 3, 2, 1, 0, 4]);
  await saveGesture({ enable: true, password: "7456" });
  expect(await countWrongGesture()).toBe(4);
});
