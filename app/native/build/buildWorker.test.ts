/*
 * Runs the worker's install listener with stubbed globals and an `addRoutes` that rejects a given
 * number of times. Installing must succeed even if every attempt is refused.
 */
import { expect, it, vi } from "vitest";

// The four routes are three for the app and one for the network. After a refusal only the three
// are tried, and a second refusal is swallowed.
it.each([
  ["all of its routes", 0, 4],
  ["only some of them", 1, 3],
  ["none of them", 2, 3],
])("installs in a browser that supports %s", async (_, refusals, routeCount) => {
  const listeners: Record<string, (event: object) => void> = {};
  vi.stubGlobal("addEventListener", (kind: string, listener: (event: object) => void) => void (listeners[kind] = listener));
  vi.stubGlobal("skipWaiting", async () => {});
  // Makes the import run the module again for each row, so that it registers its listeners in the
  // new record.
  vi.resetModules();
  await import("./buildWorker");
  const addRoutes = vi.fn<(routes: object[]) => Promise<void>>().mockResolvedValue();
  for (let count = 0; count < refusals; count++) addRoutes.mockRejectedValueOnce(new TypeError("Unknown condition"));
  let installation: Promise<unknown> | undefined;
  listeners.install!({ addRoutes, waitUntil: (work: Promise<unknown>) => void (installation = work) });
  await expect(installation).resolves.toBeUndefined();
  expect(addRoutes.mock.lastCall![0]).toHaveLength(routeCount);
});
