import { readFile } from "node:fs/promises";
import type { Locator } from "playwright-core";
import { afterEach, expect, it } from "vitest";
import { sizeOf } from "@sandbox/pictures/sizeOf";
import { example } from "@sandbox/seed/examples";
import { industryNews, leads, macroNews } from "@sandbox/seed/headlineNews";
import { App } from "./support/App";
import { phone, sharedBrowser } from "./support/browser";

let app: App;

afterEach(() => app.close());

const [ownHeadline, chosen, hidden] = [leads[0]!, macroNews[1]!, industryNews[0]!].map(({ title }) => title);
const opinion = "利率还会再低，锁定期限更要紧";

/** Returns the part of the paper with this heading. */
const section = (name: string): Locator =>
  app.page.locator("section").filter({ has: app.page.getByRole("heading", { name, exact: true }) });

/** Returns how many advisers have forwarded today's paper, as shown on the first tab. */
async function forwarded(): Promise<number> {
  const teaser = await app.button(/理财师已转发/).innerText();
  return Number(/今日\s*(\d+)\s*位/.exec(teaser)?.[1]);
}

async function attachServices(): Promise<string[]> {
  const { investmentProduct, insuranceProduct, affairsProduct, layoutProduct } = example;
  const names = [investmentProduct.name, insuranceProduct.productName, affairsProduct.name];
  await app.button(/^添加推荐服务/).click();
  for (const category of ["固定收益", "精选基金", "保险服务", "事务服务"]) await app.button(category).click();
  for (const name of names) await app.page.getByRole("checkbox", { name }).click();
  await app.page.getByRole("checkbox", { name: layoutProduct.name }).click();
  await app.waitForMessage("最多添加3款服务");
  await app.button("完成").click();
  return names;
}

it("shares the paper with the adviser's changes, and counts it as forwarded", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  const before = await forwarded();
  await app.button(/理财师已转发/).click();

  await section("行业动态").getByRole("button", { name: "隐藏模块" }).click();
  await section("行业动态").getByText("分享后不展示该模块").waitFor();

  await app.button("换一换").click();
  await app.page.getByRole("radio", { name: chosen }).click();
  await app.button("保存").click();
  await section("财经头条").getByRole("heading", { name: chosen }).waitFor();

  await app.button("编辑观点").click();
  await app.page.getByRole("textbox").fill(opinion);
  await app.button("保存").click();
  await section("财经头条").getByText(opinion).waitFor();

  const services = await attachServices();
  for (const name of services) await section("推荐服务").getByText(name).waitFor();

  await app.button("立即转发获客").click();
  await app.button("微信好友").click();
  const link = await app.page.getByText("/share/morningPaper").innerText();
  await app.button("完成").click();
  await expect.poll(() => app.recordedShares()).toEqual([new URL(link).searchParams.get("parentId")]);

  const page = await (await fetch(link)).text();
  const inOrder = ["林晓峰", chosen!, opinion, ownHeadline!, ...services.toReversed()];
  const places = inOrder.map((text) => page.indexOf(text));
  expect(places).toEqual(places.toSorted((one, next) => one - next));
  expect(places).not.toContain(-1);
  expect(page).not.toContain(hidden);

  const friend = await (await sharedBrowser()).newPage(phone);
  await friend.goto(link);
  await friend.getByRole("button", { name: "转发给朋友" }).click();
  await friend.getByRole("link", { name: "/share/morningPaper" }).click();
  await friend.waitForURL((url) => url.href !== link);
  await friend.getByText(opinion).waitFor();
  await friend.close();

  await app.button("返回").click();
  await expect.poll(forwarded).toBe(before + 1);
});

it("saves the day's picture without recording a share", async () => {
  app = await App.start();
  await app.openScreen("leads.headline");
  await app.button("分享日历").click();
  const saving = app.page.waitForEvent("download");
  await app.button("保存相册").click();
  const picture = await readFile(await (await saving).path());
  const { width, height } = sizeOf({ type: "image/png", body: picture })!;
  expect(height / width).toBeCloseTo(667 / 375, 1);
  // An empty picture of this size has only about 5,000 bytes.
  expect(picture.length).toBeGreaterThan(50_000);

  await app.page.getByRole("dialog", { name: "分享日历" }).waitFor({ state: "detached" });
  expect(await app.recordedShares()).toEqual([]);
});
