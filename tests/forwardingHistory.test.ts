/*
 * Forwards an article, reads it as a customer, and deletes it as the adviser. The customer has a
 * page of their own, which stays open through the whole test: its first visit makes the count of
 * readers one, and its reload at the end must show that the content is no longer available. In
 * between, a script is planted in the article to prove that the page blocks it.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";
import { phone, sharedBrowser } from "./support/browser";
import { slideAway } from "./support/slideAway";

let app: App;

afterEach(() => app.close());

it("shows how many have read a forwarded article, and withdraws it from its readers when it is deleted", async () => {
  app = await App.start();
  await app.openScreen("leads.helper.transmit");
  await app.button(/^给父母的第一份体检报告/).click();
  // Waits for the recommended services, which appear as soon as the article can be saved.
  await app.page.getByText(example.investmentProduct.name).last().waitFor();
  await app.button("保存并转发").click();
  await app.button("微信好友").click();
  await app.waitForMessage("保存成功");
  const link = await app.page.getByText("/share/assistant").innerText();
  await app.button("完成").click();
  // A page made directly from the browser gets its own context, so it shares no sign-in or storage
  // with the adviser's app.
  const customer = await (await sharedBrowser()).newPage(phone);
  await customer.goto(link);
  for (const text of ["林晓峰", "给父母的第一份体检报告，该看哪几行", "推荐服务"]) await customer.getByText(text).first().waitFor();

  // The article has the page's origin, because video players need one. Therefore, the page must block the article's scripts.
  expect(await customer.evaluate(() => self.origin)).toBe(new URL(link).origin);
  // Not awaited yet: the listener has to be in place before the picture below sets off the
  // violation.
  const blocked = customer.evaluate(
    () => new Promise((resolve) => document.addEventListener("securitypolicyviolation", (event) => resolve(event.effectiveDirective))),
  );
  // The address holds no picture, so loading fails and the browser turns to the inline `onerror`
  // handler, which the policy has to stop.
  await customer.locator(".article").evaluate((article) => (article.innerHTML += `<img src="data:," onerror="alert()">`));
  expect(await blocked).toBe("script-src-attr");

  await app.page.goBack();
  await app.button("历史转发").click();
  const row = app.page.getByRole("button", { name: /^给父母的第一份体检报告.*分享至微信群 \| 1位用户已读$/ });
  await row.click();
  await app.page.getByRole("heading", { name: "有1个微信用户阅读了您分享的文章" }).waitFor();
  await app.heading("查看详情").waitFor();
  const article = app.page.frameLocator('iframe[title="网页内容"]').last();
  await article.getByRole("heading", { name: "给父母的第一份体检报告，该看哪几行" }).waitFor();
  await app.page.goBack();

  await slideAway(app, row);
  // The newest row comes first.
  await app.page.getByRole("button", { name: "删除" }).first().click();
  await app.button("确定").click();
  await row.waitFor({ state: "detached" });
  await customer.reload();
  await customer.getByText("内容已失效").waitFor();
  // The page comes from the shared browser and not from the app, so the test closes it itself.
  await customer.close();
});
