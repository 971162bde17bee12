import { afterAll } from "vitest";

// What still waits when a file's tests are over would wake up without a page, and fail the whole run.
const names = ["setTimeout", "setInterval"] as const;
for (const name of names) {
  const start = globalThis[name];
  const started: ReturnType<typeof setTimeout>[] = [];
  const remember = (...call: Parameters<typeof setTimeout>) => {
    const timer = start(...call);
    started.push(timer);
    return timer;
  };
  Object.assign(globalThis, { [name]: Object.assign(remember, start) });
  afterAll(() => {
    Object.assign(globalThis, { [name]: start });
    started.forEach(clearTimeout);
  });
}
