/*
 * Covers what a visitor can reach before signing in: the insurance products and the service
 * agreement. Each test begins on the app's first screen, which the hook opens without an account.
 */
import { afterEach, beforeEach, it } from "vitest";
import { App } from "./support/App";

let app: App;

beforeEach(async () => {
  app = await App.start();
  await app.open();
});

afterEach(() => app.close());

it("shows all insurance products without a sign-in", async () => {
  await app.button("保险服务").click();
  await app.button("康佑一生终身重疾险").waitFor();
  const notice = app.page.getByText("温馨提示：");
  // Scrolls until the notice comes into view, since the list may load more products on the way.
  while (!(await notice.isVisible())) await app.page.mouse.wheel(0, 600);
  // Finds the last product by its name, because further products may load below it before the press.
  const name = await app.button(/保险/).innerText();
  await app.button(name).click();
  await app.heading(name).waitFor();
});

it("shows the agreement under the name of the link that opened it", async () => {
  const text = app.page.frameLocator("iframe").getByText("欢迎您注册成为天维财富的咨询顾问");
  await app.button("《服务协议》").click();
  await app.heading("服务协议").waitFor();
  await text.waitFor();
  // Goes back to open the same text through the second link, whose name must become the heading.
  await app.page.goBack();
  await app.button("注册成为咨询顾问").click();
  await app.button("《咨询顾问注册服务协议》").click();
  await app.heading("咨询顾问注册服务协议").waitFor();
  await text.waitFor();
});
