/*
 * Runs an upload against a fake request and fake timers, to show that a lack of progress ends it
 * and a long duration doesn't. Before each test an upload starts and waits at the fake request.
 * The tests then move or end that request and read the outcome from `done` and `isStored`.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { objectStorage } from "./objectStorage";

/** The request of an upload. The tests control its progress. */
class FakeRequest extends EventTarget {
  static last: FakeRequest;
  readonly upload = new EventTarget();
  status = 0;
  open = vi.fn<() => void>();
  send = (): void => void (FakeRequest.last = this);
  /**
   * Status 0 makes `sendFile` reject, which `store` turns into false.
   */
  abort = (): void => this.end(0);

  move(loaded: number): void {
    this.upload.dispatchEvent(new ProgressEvent("progress", { loaded, total: 4 }));
  }

  end(status: number): void {
    this.status = status;
    this.dispatchEvent(new Event("loadend"));
  }
}

const done: number[] = [];
let isStored: boolean | undefined;

beforeEach(async () => {
  vi.useFakeTimers();
  vi.stubGlobal("XMLHttpRequest", FakeRequest);
  vi.stubGlobal("fetch", async () => new Response("film"));
  objectStorage.configure({ endpoint: "https://platform.example", getToken: async () => null });
  done.length = 0;
  isStored = undefined;
  const record = { bucketName: "tavix", sourceFile: "blob:picked", ossFile: "im/1.png", type: "image" } as const;
  void objectStorage.upload(record, (part) => done.push(part)).then((answer) => (isStored = answer));
  // Lets the token and the content arrive, so that `send` has set `FakeRequest.last`.
  await vi.advanceTimersByTimeAsync(0);
});

it("waits for a slow upload as long as it makes progress", async () => {
  for (const loaded of [1, 2, 3, 4]) {
    // 100 s stay below the idle limit of 120 s, which each progress event restarts.
    await vi.advanceTimersByTimeAsync(100_000);
    FakeRequest.last.move(loaded);
  }
  await vi.advanceTimersByTimeAsync(100_000);
  expect(isStored).toBeUndefined();
  FakeRequest.last.end(200);
  await vi.advanceTimersByTimeAsync(0);
  expect([isStored, done]).toEqual([true, [0.25, 0.5, 0.75, 1]]);
});

it("aborts a stalled upload", async () => {
  FakeRequest.last.move(1);
  await vi.advanceTimersByTimeAsync(200_000);
  expect(isStored).toBe(false);
});
