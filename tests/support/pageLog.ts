import { setTimeout } from "node:timers/promises";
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

/** Adds the page's text to the log, unless the page doesn't react. */
export async function logText(page: Page): Promise<void> {
  const text = await Promise.race([page.evaluate(() => document.body.innerText), setTimeout(1000)]).catch(() => {});
  if (text) entries.push(`The page's text: ${text.replace(/\s+/g, " ").slice(0, 500)}`);
}

/** Returns the last entries and clears the log. */
export function takePageLog(): string {
  const end = entries.slice(-20).join("\n");
  entries = [];
  return end;
}
