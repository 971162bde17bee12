/*
 * Replaces `localStorage` with one whose `setItem` throws, and checks that `set` rejects with its
 * own message.
 */
import { expect, it, vi } from "vitest";
import { keyValueStore } from "./keyValueStore";

it("rejects if the storage is full", async () => {
  const setItem = () => {
    throw new DOMException("full", "QuotaExceededError");
  };
  vi.stubGlobal("localStorage", { setItem });
  await expect(keyValueStore.set("key", "new")).rejects.toThrow("手机存储空间不足");
});
