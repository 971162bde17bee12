import { setInterval, setTimeout } from "node:timers";
import { afterAll } from "vitest";

// What still waits when a file's tests are over would wake up without a page, and fail the whole run. The timers come
// from Node itself: a file before this one may have left the page's in any state.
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
