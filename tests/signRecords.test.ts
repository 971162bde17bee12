import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("lists as many contracts as each panel counts", async () => {
  app = await App.start();
  await app.openScreen("sign.record");
  const countOn = async (panel: RegExp) => Number(/(\d+)\s*笔/.exec(await app.button(panel).innerText())![1]);

  const policies = await countOn(/^保险服务/);
  await app.button(/^保险服务/).click();
  await app.page.frameLocator("iframe").getByText(`共 ${policies} 份保单`).waitFor();
  await app.button("返回").click();

  const investments = await countOn(/^投资服务/);
  await app.button(/^投资服务/).click();
  const sides = await Promise.all([/^持有中\(\d+\)$/, /^已结束\(\d+\)$/].map((side) => app.button(side).innerText()));
  expect(sides.reduce((sum, label) => sum + Number(/\d+/.exec(label)![0]), 0)).toBe(investments);
});

it("shows the investors of a product with disclosures, and the files of a disclosure", async () => {
  app = await App.start();
  await app.openScreen("studio.disclosure.list");
  await app.page.getByRole("button", { name: "查看投资人" }).first().click();
  await app.page.getByRole("article").filter({ hasText: "稳盈季季鑫一号" }).first().waitFor();
  await app.button("返回").click();
  await app.page.getByRole("button", { name: "查看更多" }).first().click();
  await app.button(/产品正式成立/).waitFor();
  await app.button(/本季度资产运行平稳/).click();
  await app.button("季度运作报告.pdf").click();
  await app.heading("季度运作报告.pdf").waitFor();
});

it("returns from the search to the disclosures that a push message has opened, and from there to the tabs", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.waitForMainScreen();
  await app.control("push", { event: "DidOpenMessage", message: { extra: { noticeType: "8" } } });
  await app.button("搜索").click();
  await app.field("请输入搜索内容").fill("稳盈季季鑫一号");
  await app.page.keyboard.press("Enter");
  await app.button(/^稳盈季季鑫一号/).click();
  await app.button("返回").click();
  await app.button("取消").click();
  await app.field("请输入搜索内容").waitFor({ state: "detached" });
  await app.heading("信息披露").waitFor();
  await app.button("返回").click();
  await app.heading("信息披露").waitFor({ state: "detached" });
  await app.waitForMainScreen();
});

it("closes an open menu with the back key before the list", async () => {
  app = await App.start();
  await app.openScreen("sign.record.investment");
  await app.button("签约金额").click();
  const option = app.page.getByRole("menuitemradio", { name: "倒序" });
  await option.waitFor();
  await app.page.goBack();
  await option.waitFor({ state: "detached" });
  await app.heading("投资服务").waitFor();
  await app.page.goBack();
  await app.heading("投资服务").waitFor({ state: "detached" });
});
