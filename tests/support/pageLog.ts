import type { Page } from "playwright-core";

let course: string[] = [];

/** Writes down what the page says and which of its calls fail. */
export function startPageLog(page: Page): void {
  const start = Date.now();
  const note = (text: string) => course.push(`${((Date.now() - start) / 1000).toFixed(1)} s  ${text}`);
  page.on("console", (message) => {
    // The browser's own advice comes under other names.
    if (["info", "error"].includes(message.type())) note(`${message.text()} ${message.location().url}`);
  });
  page.on("requestfailed", (request) => note(`${request.failure()?.errorText} ${request.url()}`));
}

/** The end of what was written down, which begins anew. */
export function takePageLog(): string {
  const end = course.slice(-20).join("\n");
  course = [];
  return end;
}
