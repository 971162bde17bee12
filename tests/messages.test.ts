import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/** Returns the number of unread messages in the title. */
async function unread(): Promise<number> {
  const title = await app.page.getByRole("heading", { name: /^消息通知\(\d+\)$/ }).innerText();
  return Number(/\d+/.exec(title));
}

it("marks a category as read, and opens the customer of a message", async () => {
  app = await App.start();
  await app.openScreen("home.message.list");
  const before = await unread();
  const category = app.button(/咨询服务预约/);
  const badge = category.getByLabel(/^\d+条未读$/);
  await badge.waitFor();
  await category.click();
  await app.heading("咨询服务预约").waitFor();

  await app.button("王建国").click();
  await app.heading("客户信息").waitFor();
  await app.button("返回").click();
  await app.heading("客户信息").waitFor({ state: "detached" });
  await app.button("返回").click();
  await app.heading("咨询服务预约").waitFor({ state: "detached" });
  // The exact number isn't known, because a new reminder may arrive during the test.
  await expect.poll(unread).toBeLessThan(before);
  await badge.waitFor({ state: "detached" });

  // Checks the same after a reload.
  await app.openScreen("home.message.list");
  await expect.poll(unread).toBeLessThan(before);
  await badge.waitFor({ state: "detached" });
});
