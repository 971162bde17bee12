/*
 * Drives the loader with fake timers and with requests that the tests answer by hand, so that
 * order and pauses are exact. Each request adds an entry to `replies`, and the answers that the
 * loader accepts end up in `taken`.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { ImUpdateLoader } from "./ImUpdateLoader";

const replies: { resolve: (answer: string) => void; reject: (reason: Error) => void; signal: AbortSignal }[] = [];
const taken: string[] = [];
let loader: ImUpdateLoader<string>;

/**
 * Lets promise callbacks run without moving the clock, so no pause before a retry elapses.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);

beforeEach(() => {
  vi.useFakeTimers();
  replies.length = 0;
  taken.length = 0;
  loader = new ImUpdateLoader(
    (signal) => new Promise((resolve, reject) => replies.push({ resolve, reject, signal })),
    (answer) => taken.push(answer),
  );
});

it("sends one request at a time, and only one more for all news that arrive during it", async () => {
  for (let news = 0; news < 3; news += 1) loader.load();
  expect(replies).toHaveLength(1);
  replies[0]!.resolve("first");
  await settle();
  expect(replies).toHaveLength(2);
  replies[1]!.resolve("second");
  await settle();
  expect(taken).toEqual(["first", "second"]);
  expect(replies).toHaveLength(2);
});

it("ignores the replies to replaced and cancelled requests", async () => {
  loader.load();
  loader.restart();
  expect(replies.map(({ signal }) => signal.aborted)).toEqual([true, false]);
  replies[1]!.resolve("new");
  // The promises here don't react to the abort signal, so the loader itself has to drop the old
  // reply.
  replies[0]!.resolve("old");
  await settle();
  loader.load();
  loader.stop();
  replies[2]!.resolve("late");
  await settle();
  expect(taken).toEqual(["new"]);
});

it("repeats failed requests after growing pauses", async () => {
  loader.load();
  for (const pause of [2000, 4000, 8000]) {
    const before = replies.length;
    replies.at(-1)!.reject(new Error("out of reach"));
    // After the first failure, nothing may be sent by 1999 ms, but the request must follow at 2000
    // ms.
    await vi.advanceTimersByTimeAsync(pause - 1);
    expect(replies).toHaveLength(before);
    await vi.advanceTimersByTimeAsync(1);
    expect(replies).toHaveLength(before + 1);
  }
});
