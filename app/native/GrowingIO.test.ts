/*
 * Checks when `GrowingIO` sends events, and what it keeps or drops, with a fake clock and a fake
 * server. The module's state, such as the address and the consent, outlives a single test.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GrowingIO } from "./GrowingIO";

/**
 * One inner array for each request that got through.
 */
const sent: { id: string; properties: object; userId?: string }[][] = [];
let isReachable = true;

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal("fetch", async (_url: string, { body }: { body: Blob }) => {
    if (!isReachable) throw new TypeError("out of reach");
    sent.push((JSON.parse(await body.text()) as { events: (typeof sent)[number] }).events);
    return new Response();
  });
});

it("sends events in batches after the consent, and keeps them while there is no address or no network", async () => {
  GrowingIO.track("before consent");
  GrowingIO.collect();
  GrowingIO.setUserId(7);
  const properties: Record<string, unknown> = { pageName: "主页" };
  GrowingIO.track("home", properties);
  // The cycle makes `JSON.stringify` throw, so "unreadable" is dropped. "home" was serialised
  // before and stays intact.
  properties.itself = properties;
  GrowingIO.track("unreadable", properties);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(sent).toEqual([]);

  // The attempt after 5 seconds fails and "home" is kept. No new timer starts until "login" is
  // tracked, so both arrive in one batch.
  isReachable = false;
  GrowingIO.configure({ address: "https://platform.example" });
  await vi.advanceTimersByTimeAsync(60_000);
  isReachable = true;
  GrowingIO.clearUserId();
  GrowingIO.track("login");
  await vi.advanceTimersByTimeAsync(60_000);
  expect(sent).toHaveLength(1);
  expect(sent[0]).toMatchObject([{ id: "home", properties: { pageName: "主页" }, userId: "7" }, { id: "login" }]);
  expect(sent[0]![1]).not.toHaveProperty("userId");
});

it("sends the last events at once when the adviser leaves the page", async () => {
  GrowingIO.collect();
  GrowingIO.configure({ address: "https://platform.example" });
  GrowingIO.track("last");
  window.dispatchEvent(new Event("pagehide"));
  // Advancing by 0 ms only lets pending promises finish. The 5-second timer can't fire, so the
  // event must come from `pagehide`.
  await vi.advanceTimersByTimeAsync(0);
  expect(sent.at(-1)).toMatchObject([{ id: "last" }]);
});
