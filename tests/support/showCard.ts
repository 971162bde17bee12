import type { Locator } from "playwright-core";
import { expect } from "vitest";
import type { App } from "./App";

/** Opens the app for an enterprise that has this card alone on its first tab. The adviser is signed in. */
export async function showCard(app: App, card: object, sign: Locator): Promise<void> {
  const value = JSON.stringify({ value: JSON.stringify({ screen: { home: { components: [card] } } }) });
  await app.control("answer", { name: "passport.card.config", times: 99, body: { code: 0, value } });
  // One start fetches the description, the next one shows it.
  await expect
    .poll(async () => {
      await Promise.all([app.page.waitForResponse(/passport/), app.open()]);
      await app.untilInside();
      return sign.isVisible();
    })
    .toBe(true);
}
