import type { Locator } from "playwright-core";
import { expect } from "vitest";
import type { App } from "./App";

// These functions open the app again until it shows the configured page. The adviser must be signed in.

/** Opens the app for an enterprise whose first tab has only this card. */
export async function showCard(app: App, card: object, expected: Locator): Promise<void> {
  await configurePages(app, { screen: { home: { components: [card] } } });
  await openUntilVisible(app, expected);
}

/** Opens the app for an enterprise with these tabs, given as links by their titles. */
export async function showTabs(app: App, links: Readonly<Record<string, string>>): Promise<void> {
  const list = Object.entries(links).map(([text, action], sort) => ({ action, text, sort, visible: true }));
  await configurePages(app, { tabbar: { list } });
  await openUntilVisible(app, app.page.getByRole("tab", { name: list[0]!.text, selected: true }));
}

async function configurePages(app: App, pages: object): Promise<void> {
  const value = JSON.stringify({ value: JSON.stringify(pages) });
  await app.control("answer", { name: "passport.card.config", times: 99, body: { code: 0, value } });
}

/** Opens the app with the sandbox's example of an enterprise's own pages. */
export async function showOwnPages(app: App, expected: Locator): Promise<void> {
  await app.control("pages", { own: true });
  await openUntilVisible(app, expected);
}

/** Opens the app until the element is visible. Usually, the first start loads the new configuration, and the second one shows it. */
async function openUntilVisible(app: App, expected: Locator): Promise<void> {
  await expect
    .poll(async () => {
      await Promise.all([app.page.waitForResponse(/passport/), app.open()]);
      await app.page.getByRole("tab", { selected: true }).first().waitFor();
      return expected.isVisible();
    })
    .toBe(true);
}
