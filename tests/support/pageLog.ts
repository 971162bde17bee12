import type { Page } from "playwright-core";

let entries: string[] = [];

/** Records the page's messages in the console and its failed requests. */
export function startPageLog(page: Page): void {
  const start = Date.now();
  const note = (text: string) => entries.push(`${((Date.now() - start) / 1000).toFixed(1)} s  ${text}`);
  page.on("console", (message) => {
    // Other types are hints of the browser itself.
    if (["info", "error"].includes(message.type())) note(`${message.text()} ${message.location().url}`);
  });
  page.on("requestfailed", (request) => note(`${request.failure()?.errorText} ${request.url()}`));
}

/** Returns the last entries and clears the log. */
export function takePageLog(): string {
  const end = entries.slice(-20).join("\n");
  entries = [];
  return end;
}
