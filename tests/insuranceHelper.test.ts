/*
 * Starts a task on an embedded page, forwards the post it leads to, and returns to find the task
 * done. The embedded page and the app around it are checked in turn.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("marks a task as done after the adviser has forwarded a post about insurance", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.button("全部应用").click();
  await app.button("保险助手").click();
  const page = app.page.frameLocator("iframe[title=网页内容]").last();
  const task = page.getByRole("button", { name: /转发一条朋友圈/ });
  await task.click();

  const post = app.page.getByRole("article").filter({ hasText: "不是二选一" });
  // Reads the leading number: "12人已转发" gives 12, so the post must show 13 afterwards.
  const before = Number.parseInt(await post.getByText("人已转发").innerText(), 10);
  await post.getByRole("button", { name: "一键转发" }).click();
  await app.waitForMessage("文字已复制，分享朋友圈时请粘贴");
  await app.button("完成").click();
  await app.waitForMessage("分享成功");
  await post.getByText(`${before + 1}人已转发`).waitFor();
  await post.getByText("林晓峰 转发过").waitFor();

  await app.button("返回").click();
  await page.locator("[data-task][data-done]", { hasText: "转发一条朋友圈" }).waitFor();
  // No other task may be marked along with it.
  expect(await page.locator("[data-done]").count()).toBe(1);
});
