import { cleanup, configure } from "@testing-library/react";
import { afterAll, afterEach, vi } from "vitest";

// The test files of a worker share one process, in which packages load once. For each of them the app begins
// anew, with an empty page and nothing stored, as if the file ran alone.
vi.resetModules();
if ("document" in globalThis) {
  document.head.replaceChildren();
  document.body.replaceChildren();
  localStorage.clear();
  // The app saves a file by clicking a link to it. The page, which all of them share, would leave for the file.
  HTMLAnchorElement.prototype.click = () => {};
  // Nobody serves that page. What it asks its server would be refused at any time, also when the test has ended.
  const { fetch } = globalThis;
  const fetchElsewhere: typeof fetch = (...request) =>
    new Request(...request).url.startsWith(location.origin) ? new Promise(() => {}) : fetch(...request);
  // A file before this one may have put it there.
  if (fetch.name !== fetchElsewhere.name) globalThis.fetch = fetchElsewhere;
}

// Patience for what comes by itself: a machine may be busy with other work.
const TIMEOUT_MS = 15_000;
configure({ asyncUtilTimeout: TIMEOUT_MS });
const { waitFor, waitUntil } = vi;
vi.waitFor = (look, options = TIMEOUT_MS) => waitFor(look, options);
vi.waitUntil = (look, options = TIMEOUT_MS) => waitUntil(look, options);
afterAll(() => void Object.assign(vi, { waitFor, waitUntil }));

// What a test has drawn, faked or stubbed ends with it, after the file's own hooks.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});
