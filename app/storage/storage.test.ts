/*
 * Tests the JSON storage through localStorage, from saving and deleting to unreadable text and a
 * change of the native version, which is put back before each test.
 */
import { beforeEach, expect, it } from "vitest";
import { DeviceModule } from "@/native/DeviceModule";
import { storage } from "./storage";

const { version } = DeviceModule;

beforeEach(() => {
  localStorage.clear();
  DeviceModule.version = version;
});

it("stores any JSON value, and keeps the old one if the new one is undefined", async () => {
  await storage.save("k", { name: "张三", list: [0, false, null] });
  // `JSON.stringify(undefined)` gives no text, so nothing is written.
  await storage.save("k", undefined);
  expect(await storage.get("k")).toEqual({ name: "张三", list: [0, false, null] });
  await storage.save("k", false);
  expect(await storage.get("k")).toBe(false);
  await storage.delete("k");
  expect(await storage.get("k")).toBeNull();
});

it("returns null for invalid JSON", async () => {
  await storage.save("k", 1);
  for (const text of ["{broken", ""]) {
    // The storage was cleared before, so the entry at index 0 is the one just saved, whatever its
    // full key is.
    localStorage.setItem(localStorage.key(0)!, text);
    expect(await storage.get("k")).toBeNull();
  }
});

it("doesn't return the values of another native version", async () => {
  await storage.save("k", 1);
  DeviceModule.version = "9.9.9";
  expect(await storage.get("k")).toBeNull();
  DeviceModule.version = version;
  expect(await storage.get("k")).toBe(1);
});
