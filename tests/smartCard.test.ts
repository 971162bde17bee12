import type { Locator } from "playwright-core";
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const { investmentProduct, layoutProduct } = example;
const third = "启明量化对冲一号";

const recommended = (): Locator => app.page.getByRole("region", { name: "推荐服务" }).last();

/** As a finger does it: from the row's end to its beginning. */
async function slideAway(row: Locator): Promise<void> {
  const { x, y, width, height } = (await row.boundingBox())!;
  const phone = await app.page.context().newCDPSession(app.page);
  const touch = (type: "touchStart" | "touchMove", part: number) =>
    phone.send("Input.dispatchTouchEvent", { type, touchPoints: [{ x: x + width * part, y: y + height / 2 }] });
  await touch("touchStart", 0.9);
  for (const part of [0.7, 0.5, 0.3]) await touch("touchMove", part);
  await phone.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}

it("keeps what the adviser recommends on the card, three services at most", async () => {
  app = await App.start();
  await app.openScreen("leads.card");
  await recommended().getByText(investmentProduct.name).waitFor();
  await app.button("添加推荐服务").click();
  await app.button("证券私募").click();
  await app.page.getByRole("checkbox", { name: third }).click();
  await app.page.getByRole("checkbox", { name: "启明量化对冲 5 号" }).click();
  await app.says("最多添加3款服务");
  await app.button("完成").click();
  await recommended().getByText(third).waitFor();

  const row = recommended().getByRole("button", { name: investmentProduct.name });
  await slideAway(row);
  // Each row has one beyond its end, and this row is the oldest.
  await recommended().getByRole("button", { name: "删除" }).last().click();
  await row.waitFor({ state: "detached" });

  await app.openScreen("leads.card");
  await recommended().getByText(third).waitFor();
  expect(await recommended().getByRole("button", { name: layoutProduct.name }).count()).toBe(1);
  expect(await row.count()).toBe(0);
});
