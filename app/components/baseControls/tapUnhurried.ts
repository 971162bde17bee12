import { vi } from "vitest";

let now = performance.now();

/** For tests: each tap comes a second after the last. Two quick ones would count as one. */
export function tapUnhurried(): void {
  vi.spyOn(performance, "now").mockImplementation(() => (now += 1000));
}
