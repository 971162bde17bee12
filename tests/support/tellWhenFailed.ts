import type { Page } from "playwright-core";
import { onTestFailed } from "vitest";

/** A journey that failed on a busy machine may not fail again: what the page said and which calls failed is told with it. */
export function tellWhenFailed(page: Page): void {
  const start = Date.now();
  const course: string[] = [];
  const note = (text: string) => course.push(`${((Date.now() - start) / 1000).toFixed(1)} s  ${text}`);
  page.on("console", (message) => {
    // The browser's own advice comes under other names.
    if (["info", "error"].includes(message.type())) note(`${message.text()} ${message.location().url}`);
  });
  page.on("requestfailed", (request) => note(`${request.failure()?.errorText} ${request.url()}`));
  onTestFailed(() => console.log(course.slice(-20).join("\n")));
}
