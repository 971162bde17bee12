/*
 * Opens a product that the server reports as withdrawn, and then shares another one from the same
 * list. The first half depends on a single replaced reply, so the second product loads normally.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("returns from a withdrawn product to the list, and shares a fund with the recorded id in its code", async () => {
  app = await App.start();
  await app.openScreen("service.list");
  await app.control("answer", { name: "pdc.product.advisorproductpage", times: 1, body: { code: 100006, msg: "产品已下架" } });
  await app.button(/稳盈季季鑫 5 号/).click();
  await app.waitForMessage("内容已失效！");
  await app.heading("产品详情").waitFor({ state: "detached" });

  await app.page.getByRole("tab", { name: "证券私募" }).click();
  await app.button(/启明量化对冲一号/).click();
  await app.button("分享").click();
  await app.button("微信好友").click();
  const card = app.page.getByRole("dialog", { name: "分享到微信好友" });
  await card.getByAltText("分享图片").waitFor();
  await card.getByRole("button", { name: "完成" }).click();
  // The codes are read once, but the records are polled, because a share may be recorded a little
  // later.
  await expect.poll(() => app.recordedShares()).toEqual(await app.sharesBehindCodes());
});
