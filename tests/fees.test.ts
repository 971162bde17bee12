/*
 * Opens a month's performance and a month's fees, and goes from each sum to the contracts behind
 * it and on to the details of one. The fee test carries the sum from the overview to the month's
 * page, then signs contracts in the sandbox until a bonus appears. It looks at the bonuses before
 * and after signing, so that order matters.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("opens the contracts of a month's performance, and the figures of one of them", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.button("全部应用").click();
  await app.button("业绩").click();
  await app.heading("历史业绩").waitFor();
  const sums = app.page.getByRole("button", { name: /完成率/ });

  // Presses the first sum of last month, which follows the two sums of the current month.
  await sums.nth(2).click();
  await app.page.getByRole("heading", { name: /^\d{4}年\d\d月已签约$/ }).waitFor();
  await app.page.getByRole("article").getByText("实际签约金额(万元)").first().waitFor();
  await app.button("返回").click();

  // Index 3 is the second sum of last month. It leads to the performance, while index 2 led to the
  // signed contracts.
  await sums.nth(3).click();
  await app.page.getByRole("heading", { name: /^\d{4}年\d\d月业绩$/ }).waitFor();
  await app.page
    .getByRole("button", { name: /投资人/ })
    .first()
    .click();
  await app.heading("业绩详情").waitFor();
  await app.page.getByText("业绩梯度系数").waitFor();
});

it("shows the details of a month's fees, and a bonus after enough contracts", async () => {
  app = await App.start();
  await app.openScreen("consult.fee");
  const month = app.page.getByRole("button", { name: /^应结咨询服务费/ }).first();
  // Takes the number at the end of the label: a text that ends in "1,234.50" gives "1,234.50",
  // which the month's page must show as "1,234.50元".
  const earned = /[\d,.]+$/.exec((await month.innerText()).trim())![0];
  await month.click();
  const sum = app.page.getByText(`${earned}元`, { exact: true });
  await sum.waitFor();
  await app.page
    .getByRole("button", { name: /投资人/ })
    .first()
    .click();
  await app.heading("咨询服务费详情").waitFor();
  await app.page.getByText("考评等级/提点").waitFor();
  await app.button("返回").click();

  await app.button("绩效").click();
  await app.page.getByText("0.00元", { exact: true }).waitFor();
  // The fee sum must be gone too, so the zero doesn't merely stand next to it.
  expect(await sum.count()).toBe(0);
  for (const no of [example.newReservation.no, "YY600003", "YY600004"]) await app.control("sign", { no });
  // Pressed again after the signing, because the tab was last loaded without a bonus.
  await app.button("绩效").click();
  await app.button(/^业绩达标奖/).click();
  await app.heading("绩效详情").waitFor();
  await app.page.getByText("未结算").waitFor();
});
