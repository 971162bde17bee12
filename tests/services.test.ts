import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("hides the advisers' service rates, and shows a fund's latest net value on its curve", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.page.getByRole("tab", { name: "服务", exact: true }).click();
  await app.button("保险服务更多").click();
  const rates = app.page.getByRole("button", { name: /最高服务费率/ });
  await rates.first().waitFor();
  await app.button("隐藏服务费率").click();
  await expect.poll(() => rates.count()).toBe(0);

  await app.page.getByRole("tab", { name: "证券私募" }).click();
  await app.button("显示服务费率").waitFor({ state: "detached" });
  const fund = app.button(/^启明量化对冲一号/);
  const [netValue] = /\d\.\d{4}/.exec(await fund.innerText())!;
  await fund.click();
  await app.page.getByRole("img", { name: new RegExp(`净值${netValue}$`) }).waitFor();
});
