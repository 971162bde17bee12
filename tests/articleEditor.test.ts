import type { Locator } from "playwright-core";
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { phone, sharedBrowser } from "./support/browser";

let app: App;

afterEach(() => app.close());

/** The article in its editing page. */
const text = (): Locator => app.page.frameLocator('iframe[title="网页内容"]').getByRole("textbox", { name: "文章正文" });

async function forwardTo(target: string): Promise<void> {
  await app.button("保存并转发").click();
  await app.button(target).click();
}

it("makes a copied article a page of the adviser's own, and loses nothing on a bad line", async () => {
  app = await App.start();
  await app.openScreen("leads.helper.transmit.edit");
  const advertisement = text().locator("section").filter({ hasText: "【广告】" });
  await advertisement.selectText();
  await app.page.keyboard.press("Backspace");
  await text().getByText("如果拿不准，找您的理财师聊一聊").click();
  await app.page.keyboard.press("End");
  await app.page.keyboard.type("我的电话就在名片上。");
  await app.button("隐藏模块").click();

  await app.page.route("**/oss/**", (route) => (route.request().method() === "PUT" ? route.abort() : route.fallback()), { times: 1 });
  await forwardTo("朋友圈");
  await app.says("保存失败");
  await text().getByText("我的电话就在名片上。").waitFor();

  await forwardTo("朋友圈");
  await app.says("保存成功");
  const link = await app.page.getByText("/share/assistant").innerText();
  await app.button("完成").click();
  await expect.poll(() => app.recordedShares()).toEqual([new URL(link).searchParams.get("parentId")]);

  const customer = await (await sharedBrowser()).newPage(phone);
  await customer.goto(link);
  await customer.getByText("我的电话就在名片上。").waitFor();
  await customer.getByText("先分清楚三种钱").waitFor();
  expect(await customer.getByText("【广告】").count()).toBe(0);
  expect(await customer.getByText("资深财富顾问").count()).toBe(0);
  await customer.close();
});
