import { configure } from "@testing-library/react";
import { vi } from "vitest";

// The test files of a worker share one process, in which packages load once. For each of them the app begins
// anew, with an empty page and nothing stored, as if the file ran alone.
vi.resetModules();
vi.unstubAllGlobals();
vi.useRealTimers();
if ("document" in globalThis) {
  document.head.replaceChildren();
  document.body.replaceChildren();
  localStorage.clear();
  // The app saves a file by clicking a link to it. The page, which all of them share, would leave for the file.
  HTMLAnchorElement.prototype.click = () => {};
}

// Patience for what comes by itself: a machine may be busy with other work.
configure({ asyncUtilTimeout: 15_000 });
