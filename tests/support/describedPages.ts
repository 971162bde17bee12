import type { Locator } from "playwright-core";
import { expect } from "vitest";
import type { App } from "./App";

/** Opens the app for an enterprise that has this card alone on its first tab. The adviser is signed in. */
export async function showCard(app: App, card: object, sign: Locator): Promise<void> {
  await describe(app, { screen: { home: { components: [card] } } });
  await openUntilDescribed(app, sign);
}

/** Opens the app for an enterprise that has these tabs: the links by their texts. */
export async function showTabs(app: App, links: Readonly<Record<string, string>>): Promise<void> {
  const list = Object.entries(links).map(([text, action], sort) => ({ action, text, sort, visible: true }));
  await describe(app, { tabbar: { list } });
  await openUntilDescribed(app, app.page.getByRole("tab", { name: list[0]!.text, selected: true }));
}

async function describe(app: App, pages: object): Promise<void> {
  const value = JSON.stringify({ value: JSON.stringify(pages) });
  await app.control("answer", { name: "passport.card.config", times: 99, body: { code: 0, value } });
}

/** Opens the app on the pages that the sandbox describes as the enterprise's own. */
export async function showOwnPages(app: App, sign: Locator): Promise<void> {
  await app.control("pages", { own: true });
  await openUntilDescribed(app, sign);
}

/** One start fetches the description, the next one shows it. */
async function openUntilDescribed(app: App, sign: Locator): Promise<void> {
  await expect
    .poll(async () => {
      await Promise.all([app.page.waitForResponse(/passport/), app.open()]);
      await app.page.getByRole("tab", { selected: true }).first().waitFor();
      return sign.isVisible();
    })
    .toBe(true);
}
