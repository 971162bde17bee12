/*
 * Takes the customer list through scrolling, sorting, filtering, adding and editing, and judges
 * the results by the texts of the rows. The filter is reset and the list sorted by creation date
 * before a customer is added, so that she is expected in the first row, both after the creation
 * and after the change of her name.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { fillNewCustomer } from "./support/fillNewCustomer";

let app: App;

afterEach(() => app.close());

/** Returns the texts of the customers in the document. */
const customers = () => app.page.getByRole("button", { name: /投资金额/ }).allInnerTexts();

/**
 * The amount stands before its label: a row with "1200.5 投资金额" gives 1200.5. A row without an
 * amount throws.
 */
const amountOf = (customer: string) => Number(/([\d.]+)\s+投资金额/.exec(customer)![1]);

async function sortBy(order: string): Promise<void> {
  await app.button("排序").click();
  await app.page.getByRole("menuitemradio", { name: order }).click();
}

/** Scrolls down through several pages of the list. */
async function scrollDown(): Promise<void> {
  // Gathers the rows over all polls, so a customer still counts after leaving the document. Rows
  // with equal texts count once.
  const seen = new Set<string>();
  // Wheel events go to the element under the pointer, so it has to be over the list first.
  await app.page.mouse.move(180, 400);
  await expect
    .poll(async () => {
      await app.page.mouse.wheel(0, 700);
      for (const customer of await customers()) seen.add(customer);
      return seen.size;
    })
    .toBeGreaterThan(40);
}

it("sorts and filters the customers, adds one and edits her", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.page.getByRole("tab", { name: "客户" }).click();
  await app.button("添加客户").waitFor();
  await scrollDown();
  await sortBy("投资金额优先");
  // Waits until the new order shows before the amounts are read, since the old rows may still be
  // there right after the choice.
  await expect.poll(async () => amountOf((await customers())[0]!)).toBeGreaterThan(1000);
  const amounts = (await customers()).map(amountOf);
  // `toSorted` returns a copy. Sorting in place would compare the array with itself.
  expect(amounts).toEqual(amounts.toSorted((one, other) => other - one));

  await app.button("筛选").click();
  await app.button("已实名").click();
  await app.button("确定").click();
  await expect.poll(async () => (await customers()).every((customer) => customer.includes("已实名"))).toBe(true);
  await app.button("筛选").click();
  await app.button("重置").click();
  await app.button("确定").click();
  await sortBy("创建日期优先");

  await app.button("添加客户").click();
  await app.button("手动添加").click();
  await fillNewCustomer(app, "周小满");
  await expect.poll(async () => (await customers())[0]).toContain("周小满");

  await app.button(/^周小满/).click();
  await app.button("编辑客户").click();
  await app.field("姓名").fill("周满");
  await app.button(/^所在地区/).click();
  await app.button("确定").click();
  await app.button("完成").click();
  await app.heading("编辑客户").waitFor({ state: "detached" });
  await app.page.getByText("北京市 市辖区").last().waitFor();
  await app.button("返回").click();
  await expect.poll(async () => (await customers())[0]).toContain("周满");
});
