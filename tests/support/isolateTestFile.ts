import { cleanup, configure } from "@testing-library/react";
import { afterAll, afterEach, vi } from "vitest";

// The test files of a worker share one process, so that packages load only once. Each file starts with a new app, an empty page and
// an empty storage, as if it ran alone.
vi.resetModules();
if ("document" in globalThis) {
  document.head.replaceChildren();
  document.body.replaceChildren();
  localStorage.clear();
  // Disables `click()` of links. The app uses it to save files, which would navigate away from the shared page.
  HTMLAnchorElement.prototype.click = () => {};
  // No server runs at the page's address. Requests to it stay pending, because their errors could occur after the end of the test.
  const { fetch } = globalThis;
  const fetchOtherOrigins: typeof fetch = (...request) =>
    new Request(...request).url.startsWith(location.origin) ? new Promise(() => {}) : fetch(...request);
  // Replaces `fetch` only if no earlier test file has done so.
  if (fetch.name !== fetchOtherOrigins.name) globalThis.fetch = fetchOtherOrigins;
}

/** Large parts of the app take long to load on a busy machine. */
const LOADING_TIMEOUT_MS = 120_000;
// Waits for modules that a test has begun to load. Otherwise, they would be part of the next file's app, without that file's mocks.
afterAll(() => vi.dynamicImportSettled(), LOADING_TIMEOUT_MS);

// Long enough for a busy machine.
const TIMEOUT_MS = 15_000;
configure({ asyncUtilTimeout: TIMEOUT_MS });
const { waitFor, waitUntil } = vi;
vi.waitFor = (look, options = TIMEOUT_MS) => waitFor(look, options);
vi.waitUntil = (look, options = TIMEOUT_MS) => waitUntil(look, options);
afterAll(() => void Object.assign(vi, { waitFor, waitUntil }));

// Removes what a test has rendered, faked or stubbed, after the file's own hooks.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});
