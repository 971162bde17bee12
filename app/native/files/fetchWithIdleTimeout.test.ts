import { beforeEach, expect, it, vi } from "vitest";
import { fetchWithIdleTimeout } from "./fetchWithIdleTimeout";

let line: ReadableStreamDefaultController<Uint8Array>;

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal("fetch", async (_address: string, { signal }: RequestInit) => {
    const body = new ReadableStream<Uint8Array>({ start: (controller) => void (line = controller) });
    signal!.addEventListener("abort", () => line.error(new Error("aborted")));
    return new Response(body, { headers: { "Content-Type": "application/pdf" } });
  });
});

/** Some of the file comes every ten seconds. Answers what becomes of it. */
async function begin() {
  const reply = await fetchWithIdleTimeout("https://files.example/1.pdf");
  const outcome = reply.blob().catch((error: Error) => error.message);
  for (const piece of "slow") {
    await vi.advanceTimersByTimeAsync(10_000);
    line.enqueue(new TextEncoder().encode(piece));
  }
  return { outcome };
}

it("gives a file as long as some of it comes", async () => {
  const { outcome } = await begin();
  line.close();
  expect(await outcome).toMatchObject({ size: 4, type: "application/pdf" });
  expect(vi.getTimerCount()).toBe(0);
});

it("gives up a file that stands still", async () => {
  const { outcome } = await begin();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await outcome).toContain("aborted");
});
