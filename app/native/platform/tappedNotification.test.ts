/*
 * Checks how a tapped message is stored and taken, against a stubbed Cache Storage that keeps at
 * most one reply in a variable.
 */
import { expect, it, vi } from "vitest";
import { tappedNotification } from "./tappedNotification";

it("doesn't reject if the phone has no space for the message", async () => {
  const fail = () => Promise.reject(new DOMException("", "QuotaExceededError"));
  // Writing and reading both reject here, so `store` and `take` each have to catch an error.
  vi.stubGlobal("caches", { open: async () => ({ put: fail }), match: fail });
  await tappedNotification.store({ noticeType: 1 });
  expect(await tappedNotification.take()).toBeUndefined();
});

it("returns a message once, unless it is too old", async () => {
  let stored: Response | undefined;
  const store = { put: async (_name: string, reply: Response) => void (stored = reply) };
  const remove = async () => {
    stored = undefined;
    return true;
  };
  vi.stubGlobal("caches", { open: async () => store, match: async () => stored, delete: remove });
  await tappedNotification.store({ noticeType: 1 });
  expect(await tappedNotification.take()).toEqual({ noticeType: 1 });
  expect(await tappedNotification.take()).toBeUndefined();

  await tappedNotification.store({ noticeType: 1 });
  // The clock jumps by a day only after storing, so the message's age exceeds the ten-minute
  // limit.
  vi.spyOn(Date, "now").mockReturnValue(Date.now() + 24 * 60 * 60 * 1000);
  expect(await tappedNotification.take()).toBeUndefined();
  // `take` deletes the cache before it checks the age.
  expect(stored).toBeUndefined();
});
