/*
 * Follows an article from the list to the page that a customer receives. The test opens the links
 * in the text, hides the contact card, turns off a recommendation, adds a service and shares. It
 * then fetches the shared link for its HTML and reopens the article to see that the choices were
 * kept.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const title = "家庭资产配置：稳健为先，兼顾成长";
const { investmentProduct } = example;
/** A service that the article doesn't recommend by itself. */
const service = "香港优才计划申请";

it("shares an article with the chosen services and without the hidden card", async () => {
  app = await App.start({ signedIn: true });
  await app.openScreen("discovery.content.list");
  await app.button(new RegExp(`^${title}`)).click();

  const text = app.page.frameLocator("iframe").last();
  const attachment = text.getByRole("link", { name: "稳盈季季鑫一号说明书" });
  await attachment.click();
  await app.heading("稳盈季季鑫一号说明书").waitFor();
  await app.button("返回").click();
  await text.getByRole("link", { name: investmentProduct.name, exact: true }).click();
  await app.heading("产品详情").waitFor();
  await app.button("返回").click();

  await app.button("隐藏模块").click();
  await app.page.getByText("分享后不展示该模块").waitFor();
  // A locator searches anew at each use, so the same one also finds the switch after the article
  // is reopened at the end.
  const toggle = app.page.getByRole("switch", { name: "推荐到我的智能名片" });
  await toggle.click();
  // Waits for the switch to show its new state before going on, as the change may not appear at
  // once.
  await toggle.and(app.page.locator("[aria-checked=false]")).waitFor();

  await app.button(/^添加推荐服务/).click();
  await app.button("事务服务").click();
  await app.page.getByRole("checkbox", { name: service }).click();
  await app.button("完成").click();
  await app.button(new RegExp(service)).waitFor();

  await app.button("分享").click();
  await app.button("微信好友").click();
  const card = app.page.getByRole("dialog", { name: "分享到微信好友" });
  const link = await card.getByText("discoverNews").innerText();
  await card.getByRole("button", { name: "完成" }).click();
  const reply = await fetch(link);
  // The address after redirects carries the id of the share, which must be the only one recorded.
  await expect.poll(() => app.recordedShares()).toEqual([new URL(reply.url).searchParams.get("parentId")]);
  const page = await reply.text();
  for (const shown of [title, investmentProduct.name, service]) expect(page).toContain(shown);
  // Text of the card that was hidden before sharing.
  expect(page).not.toContain("联系我");

  // Opens the same article by the id that the screens about visitors use.
  await app.openScreen("discovery.content.detail@shared");
  await app.button(new RegExp(service)).waitFor();
  await app.page.getByText("分享后不展示该模块").waitFor();
  expect(await toggle.getAttribute("aria-checked")).toBe("false");
});
