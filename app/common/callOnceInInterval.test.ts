import { expect, it, vi } from "vitest";
import { callOnceInInterval } from "./callOnceInInterval";

it("lets one press through, whoever asks, until the interval is over", () => {
  vi.useFakeTimers();
  expect(callOnceInInterval(() => "first")).toBe("first");
  vi.advanceTimersByTime(599);
  expect(callOnceInInterval(() => "second")).toBeUndefined();
  vi.advanceTimersByTime(1);
  expect(callOnceInInterval(() => "third")).toBe("third");
});
