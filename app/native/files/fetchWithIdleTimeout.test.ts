/*
 * Runs the fetch wrapper on fake timers against a stubbed `fetch` whose body the tests feed by
 * hand. `begin` spreads four pieces over 40 seconds, longer than the 15-second limit although no
 * single gap reaches it; each test then closes the stream or lets it stall.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { fetchWithIdleTimeout } from "./fetchWithIdleTimeout";

let stream: ReadableStreamDefaultController<Uint8Array>;

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal("fetch", async (_address: string, { signal }: RequestInit) => {
    const body = new ReadableStream<Uint8Array>({ start: (controller) => void (stream = controller) });
    signal!.addEventListener("abort", () => stream.error(new Error("aborted")));
    return new Response(body, { headers: { "Content-Type": "application/pdf" } });
  });
});

/** Requests a file that arrives in pieces, one every ten seconds. Returns its content or the error. */
async function begin() {
  const reply = await fetchWithIdleTimeout("https://files.example/1.pdf");
  const outcome = reply.blob().catch((error: Error) => error.message);
  for (const piece of "slow") {
    await vi.advanceTimersByTimeAsync(10_000);
    stream.enqueue(new TextEncoder().encode(piece));
  }
  // Wrapped in an object, because an async function waits for a promise it returns, and the
  // stalled test could then never advance the clock.
  return { outcome };
}

it("waits for a slow file as long as data arrives", async () => {
  const { outcome } = await begin();
  stream.close();
  expect(await outcome).toMatchObject({ size: 4, type: "application/pdf" });
  expect(vi.getTimerCount()).toBe(0);
});

it("aborts a stalled request", async () => {
  const { outcome } = await begin();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await outcome).toContain("aborted");
});
