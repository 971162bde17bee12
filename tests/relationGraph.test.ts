/*
 * Expands a graph of visitors by one person's acquaintances, opens a visitor's page from it, and
 * goes back. The number of visitors before the expansion is the measure for the later checks: it
 * must stay the same after a failure, grow by three after a success, and survive the visit to the
 * other page.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("opens a group, the people whom one of its visitors knows, and the page of one of them", async () => {
  app = await App.start({ withoutMotion: true });
  await app.openScreen("leads.marketing.clue.atlas");
  const visitors = app.page.getByRole("button", { name: /^访客/ });
  await app.button("近1周 组1 近1周访问过").click();
  const referrer = visitors.filter({ hasText: "可引荐3人" }).first();
  await referrer.waitFor();
  const before = await visitors.count();

  await app.control("answer", { name: "/v1/marketing/expandSubGraph", times: 1, body: { success: false, code: 1, msg: "服务繁忙" } });
  await referrer.click();
  await app.waitForMessage("服务繁忙");
  expect(await visitors.count()).toBe(before);
  await referrer.click();
  // The chosen visitor's label promises three people, so exactly three must be added.
  await expect.poll(() => visitors.count()).toBe(before + 3);

  await visitors.last().hover();
  await app.page.mouse.down();
  await app.page.clock.fastForward(1000);
  await app.page.mouse.up();
  const about = app.page.getByRole("dialog", { name: "客户简介" });
  // The dot stops at the end of the line, so only the nickname is taken.
  const [, name] = /昵称：(.+)/.exec(await about.innerText())!;
  await app.button("查看更多").click();
  await app.heading("访客分析").waitFor();
  await app.heading(name!).waitFor();

  await app.button("返回").click();
  await app.heading("关系图谱").waitFor();
  expect(await visitors.count()).toBe(before + 3);
  await app.button("返回").click();
  await expect.poll(() => app.heading("关系图谱").isVisible()).toBe(false);
});
