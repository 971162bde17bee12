/*
 * Tests the page of a product in two cases: it is shared as a picture, or it has been withdrawn.
 * The first compares the shares that were recorded with those behind the codes in the pictures,
 * and the second expects the app to leave the page by itself.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("shares a product as a picture, and records the share under the id in its code", async () => {
  app = await App.start();
  // Replaces the browser's sharing by functions that succeed at once, since no one could answer
  // its dialog in a test. They must be there before the app's scripts run.
  await app.page.addInitScript(() => Object.assign(Navigator.prototype, { canShare: () => true, share: async () => {} }));
  await app.openScreen("service.v2.detail");
  await app.heading(example.layoutProduct.name).waitFor();
  for (const name of ["获客素材", "产品净值", "产品附件"]) await app.page.getByRole("tab", { name }).waitFor();

  await app.button("发给客户").click();
  await app.button("微信好友").click();
  await app.button("发送图片").click();
  await app.waitForMessage("分享成功");
  await expect.poll(() => app.recordedShares()).toEqual(await app.sharesBehindCodes());
});

it("says that a product was withdrawn, and returns to the previous screen", async () => {
  app = await App.start();
  // Checks every 50 ms in the page itself, because the message shows for only half a second.
  const messageShown = app.page.waitForFunction(() => document.body?.textContent.includes("产品已失效"), null, { polling: 50 });
  await app.openScreen("service.v2.detail@withdrawn");
  // The search began before the screen was opened, so it also finds a message that has disappeared
  // by now.
  await messageShown;
  await app.heading("产品详情").waitFor({ state: "detached" });
  await app.waitForMainScreen();
});
