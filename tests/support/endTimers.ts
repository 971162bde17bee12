import { setInterval, setTimeout } from "node:timers";
import { afterAll } from "vitest";

// Stops the timers that are still running after a file's tests. Otherwise, they would run when the simulated page no longer exists, and
// their errors would make the whole run fail.
// Imports the original functions from Node, because an earlier test file may have replaced the global ones.
for (const [name, start] of Object.entries({ setTimeout, setInterval })) {
  const started: ReturnType<typeof start>[] = [];
  const remember = (...call: Parameters<typeof setTimeout>) => {
    const timer = start(...call);
    started.push(timer);
    return timer;
  };
  Object.assign(globalThis, { [name]: Object.assign(remember, start) });
  afterAll(() => {
    Object.assign(globalThis, { [name]: start });
    for (const timer of started) clearTimeout(timer);
  });
}
