/*
 * Checks with fake timers that a prefetch which never ends is answered with false.
 */
import { expect, it, vi } from "vitest";
import { imageCache } from "./imageCache";

it("stops waiting for a picture whose connection has stalled", async () => {
  vi.useFakeTimers();
  const ended = vi.fn<(isLoaded: boolean) => void>();
  void imageCache.prefetch("https://pictures.example/poster.png").then(ended);
  // One second short of the timeout, the promise must still be pending.
  await vi.advanceTimersByTimeAsync(59_000);
  expect(ended).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1000);
  expect(ended).toHaveBeenCalledExactlyOnceWith(false);
});
