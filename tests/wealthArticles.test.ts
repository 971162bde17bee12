/*
 * Shares an article while the adviser's card is hidden and fetches the link outside the app's
 * page. The same link is fetched again once the card is shown, so the setting must also reach
 * links already shared.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { showCard } from "./support/describedPages";

let app: App;

afterEach(() => app.close());

it("shares an article whose page shows the adviser's card only while it isn't hidden", async () => {
  app = await App.start({ signedIn: true });
  const all = app.button("财富干货更多");
  await showCard(app, { name: "WealthNews" }, all);
  await all.click();
  await app.button(/^企业主如何把公司的钱和家里的钱分开/).click();
  await app.page.frameLocator("iframe").getByRole("heading", { name: "企业主如何把公司的钱和家里的钱分开" }).waitFor();

  await app.button("隐藏模块").click();
  await app.page.getByText("分享后不展示该模块").waitFor();
  await app.button("分享").click();
  await app.button("微信好友").click();
  const card = app.page.getByRole("dialog", { name: "分享到微信好友" });
  const link = await card.getByText("%2Fshare%2FwealthNews").innerText();
  await card.getByRole("button", { name: "完成" }).click();

  const reply = await fetch(link);
  // `fetch` follows redirects, so `reply.url` is the final address. Its `parentId` must be the one
  // and only recorded share.
  await expect.poll(() => app.recordedShares()).toEqual([new URL(reply.url).searchParams.get("parentId")]);
  const page = await reply.text();
  expect(page).toContain("混在一起的那一天，风险就跟着回家了。");
  expect(page).not.toContain("林晓峰");

  await app.button("显示模块").click();
  // The button changes back before the second fetch, which could otherwise run ahead of the
  // switch.
  await app.button("隐藏模块").waitFor();
  expect(await (await fetch(link)).text()).toContain("林晓峰");
});
