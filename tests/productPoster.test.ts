/*
 * Switches on two parts of a poster, saves it, and follows its code as a customer's phone would.
 * The file is checked by its shape and size, and the code by the page it leads to and the share id
 * in the address.
 */
import { readFile } from "node:fs/promises";
import { afterEach, expect, it } from "vitest";
import { sizeOf } from "@sandbox/pictures/sizeOf";
import { example } from "@sandbox/seed/examples";
import { addressInCode } from "./support/addressInCode";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("saves a poster whose code opens the fund with the id of the recorded share", async () => {
  app = await App.start();
  await app.openScreen("service.v2.poster");
  await app.button("设置").click();
  for (const name of ["个人信息", "产品详情码"]) {
    await app.page.getByRole("switch", { name }).click();
    await app.page.getByRole("switch", { name, checked: true }).waitFor();
  }
  await app.button("返回").click();
  await app.heading("设置").waitFor({ state: "detached" });

  // Starts to wait before the press, or the download could begin unnoticed.
  const saving = app.page.waitForEvent("download");
  await app.button("保存海报").click();
  const picture = await readFile(await (await saving).path());
  const { width, height } = sizeOf({ type: "image/png", body: picture })!;
  // The sum is about 2.115, and one decimal place allows a difference of less than 0.05.
  expect(height / width).toBeCloseTo(1334 / 750 + 105 / 312, 1);
  // An empty picture of this size has only about 5,000 bytes.
  expect(picture.length).toBeGreaterThan(50_000);

  const reply = await fetch((await addressInCode(app, "二维码"))!);
  expect(await reply.text()).toContain(example.layoutProduct.name);
  // Reads the id from the final address, after any redirects.
  await expect.poll(() => app.recordedShares()).toEqual([new URL(reply.url).searchParams.get("parentId")]);
});
