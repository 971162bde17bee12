import { beforeEach, expect, it, vi } from "vitest";
import { ImUpdateLoader } from "./ImUpdateLoader";

const replies: { resolve: (answer: string) => void; reject: (reason: Error) => void; signal: AbortSignal }[] = [];
const taken: string[] = [];
let questions: ImUpdateLoader<string>;

const settle = () => vi.advanceTimersByTimeAsync(0);

beforeEach(() => {
  vi.useFakeTimers();
  replies.length = 0;
  taken.length = 0;
  questions = new ImUpdateLoader(
    (signal) => new Promise((resolve, reject) => replies.push({ resolve, reject, signal })),
    (answer) => taken.push(answer),
  );
});

it("asks one question at a time, and once more for all news that came meanwhile", async () => {
  for (let news = 0; news < 3; news += 1) questions.ask();
  expect(replies).toHaveLength(1);
  replies[0]!.resolve("first");
  await settle();
  expect(replies).toHaveLength(2);
  replies[1]!.resolve("second");
  await settle();
  expect(taken).toEqual(["first", "second"]);
  expect(replies).toHaveLength(2);
});

it("takes no answer to a question that has changed or been called off", async () => {
  questions.ask();
  questions.restart();
  expect(replies.map(({ signal }) => signal.aborted)).toEqual([true, false]);
  replies[1]!.resolve("new");
  replies[0]!.resolve("old");
  await settle();
  questions.ask();
  questions.stop();
  replies[2]!.resolve("late");
  await settle();
  expect(taken).toEqual(["new"]);
});

it("asks again what failed, after growing pauses", async () => {
  questions.ask();
  for (const pause of [2000, 4000, 8000]) {
    const before = replies.length;
    replies.at(-1)!.reject(new Error("out of reach"));
    await vi.advanceTimersByTimeAsync(pause - 1);
    expect(replies).toHaveLength(before);
    await vi.advanceTimersByTimeAsync(1);
    expect(replies).toHaveLength(before + 1);
  }
});
