/*
 * Checks the counts on a customer's page against the records behind them, then saves a talk and
 * deletes it again, and in a second test deletes a whole customer. The first test compares the
 * summary of the latest talk at three moments, so the talk must be added and removed in this
 * order. The second opens the same screen again to see that the customer is really gone.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const tab = (name: string) => app.page.getByRole("tab", { name });

it("shows a customer's records, and a new talk as soon as it is saved", async () => {
  app = await App.start();
  await app.openScreen("investor.detail");
  for (const service of ["投资", "保险", "事务"]) await app.button(new RegExp(`^${service}服务 \\d+\\s*笔`)).waitFor();
  await app.button(/^附件 [1-9]/).waitFor();
  // The number in the button's label, which must equal the count of card numbers on the next
  // screen.
  const cards = /\d+/.exec(await app.button(/^银行卡/).innerText())![0];
  await app.button(/^银行卡/).click();
  await app.button("添加银行卡").waitFor();
  await expect.poll(() => app.page.getByText(/^62[\d ]{8,}$/).count()).toBe(Number(cards));
  await app.button("返回").click();
  await tab("相关信息").click();
  for (const row of ["活动报名", "资产配置方案", "关联营销线索"]) await app.button(new RegExp(`^${row} [1-9]`)).waitFor();
  // Scrolls up with the pointer on the tabs, which must show the page's head again.
  const height = async () => (await tab("相关信息").boundingBox())!.y;
  const atTop = await height();
  await app.page.mouse.wheel(0, -100);
  // The tabs move down the window when the head comes back into view, so their `y` grows.
  await expect.poll(height).toBeGreaterThan(atTop);

  const latestTalk = app.page.getByText("最近沟通").locator("..");
  const before = await latestTalk.innerText();
  await app.button("添加沟通").click();
  await app.field("沟通内容").fill("下周三到访");
  await app.button("保存").click();
  await app.button("确定").click();
  await app.heading("添加沟通记录").waitFor({ state: "detached" });
  await expect.poll(() => latestTalk.innerText()).not.toBe(before);
  await tab("沟通记录").click();
  const talk = app.page.getByRole("article").filter({ hasText: "下周三到访" });
  await talk.getByRole("button", { name: "删除" }).click();
  await app.button("确定").click();
  await app.waitForMessage("删除成功");
  expect(await talk.count()).toBe(0);
  // With the new talk deleted, the summary must fall back to the talk before it.
  await expect.poll(() => latestTalk.innerText()).toBe(before);
});

it("deletes a customer without any business", async () => {
  app = await App.start();
  await app.openScreen("investor.detail@idle");
  await app.button("删除").click();
  await app.button("确定").click();
  await app.heading("客户信息").waitFor({ state: "detached" });
  await app.openScreen("investor.detail@idle");
  await app.button(/^客户不存在/).waitFor();
});
