/*
 * Exercises downloads from `files.fetch` down to the stored bytes, with the real client and worker
 * code joined in one process and the network, locks and file system replaced. Each fetch the
 * worker makes lands in `requests`, which is emptied before each test. A test waits until a
 * request has appeared there, then sends its pieces and ends it by hand.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { MemoryDirectory } from "@tests/support/MemoryDirectory";
import type { FetchProgress, FetchRequest } from "./fetchMessages";
import { fileDirectory } from "./fileAccess";
import { files } from "./files";
import { versionName } from "./fileVersions";

interface Request {
  address: string;
  range: string;
  send(text: string): void;
  end(): void;
}
let requests: Request[];

/** The content of every file. The tests decide when the server sends which part. */
const WHOLE = "recorded";
const bytes = (text: string) => new TextEncoder().encode(text);

beforeEach(async () => {
  requests = [];
  const root = new MemoryDirectory();
  // Runs the callback at once without locking. It is taken from the end because the worker passes
  // options before it, while `remove` passes none.
  const locks = { request: (_name: string, ...rest: unknown[]) => (rest.at(-1) as () => unknown)() };
  vi.stubGlobal("navigator", { storage: { getDirectory: async () => root }, locks });
  vi.stubGlobal("fetch", async (address: string, { headers, signal }: RequestInit) => {
    const range = (headers as { Range: string }).Range;
    // A request for "bytes=3-" is answered with "bytes 3-7/8", as a server that can resume would
    // do.
    const from = Number(/\d+/.exec(range)![0]);
    const body = new ReadableStream<Uint8Array>({
      start(stream) {
        signal!.addEventListener("abort", () => stream.error(new Error("aborted")));
        requests.push({ address, range, send: (text) => stream.enqueue(bytes(text)), end: () => stream.close() });
      },
    });
    const part = { "Content-Range": `bytes ${from}-${WHOLE.length - 1}/${WHOLE.length}`, "Content-Type": "audio/mpeg" };
    return new Response(body, { status: 206, headers: part });
  });
  await startWorkerHere();
});

/** Runs the worker's code in the test's own process. */
async function startWorkerHere(): Promise<void> {
  // The worker registers its listener while it is being imported, so the stub must be in place
  // first to catch it here.
  let receive = (_message: { data: FetchRequest; ports: MessagePort[] }): void => {};
  vi.stubGlobal("addEventListener", (_type: string, listener: typeof receive) => void (receive = listener));
  vi.resetModules();
  await import("./fileWorker");
  vi.stubGlobal(
    "Worker",
    class {
      addEventListener(): void {}
      postMessage(data: FetchRequest, ports: MessagePort[]): void {
        receive({ data, ports });
      }
    },
  );
}

function download(name: string) {
  const reports: FetchProgress[] = [];
  const { finished } = files.fetch(`https://media.example/${name}`, `/documents/${name}`, (progress) => reports.push(progress));
  // Turns a failure into its text, so that awaiting an outcome never throws and tests can compare
  // it.
  return { reports, outcome: finished.then(() => "whole", String) };
}

it("stops stalled downloads, so that the next one can start, and continues them later", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "setInterval", "clearInterval"] });
  const stalled = ["1", "2", "3"].map(download);
  await vi.waitUntil(() => requests.length === 3);
  for (const { send } of requests) send("rec");
  const next = download("4");
  // Still below the worker's limit of 60 seconds without data, so the three downloads keep their
  // places and the fourth hasn't sent a request.
  await vi.advanceTimersByTimeAsync(50_000);
  expect(requests).toHaveLength(3);

  await vi.advanceTimersByTimeAsync(20_000);
  expect(await Promise.all(stalled.map(({ outcome }) => outcome))).toEqual(stalled.map(() => expect.stringContaining("aborted")));
  // One report comes from the interval during the stall, the other from the end of the download,
  // so both hold the same numbers.
  expect(stalled[0]!.reports.slice(-2)).toEqual([1, 2].map(() => ({ received: 3, expected: 8, offset: 0 })));
  await vi.waitUntil(() => requests.length === 4);
  requests[3]!.send(WHOLE);
  requests[3]!.end();
  expect(await next.outcome).toBe("whole");

  const continued = download("1");
  await vi.waitUntil(() => requests.length === 5);
  // The three bytes of "rec" outlived the abort, so only the other five are requested.
  expect(requests[4]).toMatchObject({ address: "https://media.example/1", range: "bytes=3-" });
  requests[4]!.send("orded");
  requests[4]!.end();
  expect(await continued.outcome).toBe("whole");
  const file = await files.open("/documents/1");
  expect([file.type, await file.text()]).toEqual(["audio/mpeg", WHOLE]);
});

it("doesn't stop a slow download", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "setInterval", "clearInterval"] });
  const { outcome } = download("1");
  await vi.waitUntil(() => requests.length === 1);
  // The download takes 150 seconds in all, but each piece restarts the limit after 50.
  for (const piece of ["rec", "ord", "ed"]) {
    await vi.advanceTimersByTimeAsync(50_000);
    requests[0]!.send(piece);
  }
  await vi.advanceTimersByTimeAsync(0);
  requests[0]!.end();
  expect(await outcome).toBe("whole");
});

it.each([
  ["\0\0\0\x20ftypisom", "video/mp4"],
  ["\0\0\0\x20ftypM4A ", "audio/mp4"],
  ["ID3\x04", "audio/mpeg"],
  ["RIFF\x24\0\0\0WAVE", "audio/wav"],
  ["unknown", ""],
])("gives a file of an earlier build, which begins with %j, the type %s", async (beginning, type) => {
  const { outcome } = download("1");
  await vi.waitUntil(() => requests.length === 1);
  requests[0]!.send(beginning);
  requests[0]!.end();
  // None of these beginnings has the announced 8 bytes, so the download ends with an error such as
  // "12 of 8 bytes". The bytes already written stay, which is enough here.
  await outcome;
  const [directory, name] = await fileDirectory("/documents/1");
  // Without the stored version there is no `Content-Type`, so the type has to come from the
  // content.
  await directory.removeEntry(versionName(name));
  expect((await files.open("/documents/1")).type).toBe(type);
});
