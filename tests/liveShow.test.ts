import { readFile } from "node:fs/promises";
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { addressInCode } from "./support/addressInCode";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/** What the page is told that the poster's code opens. */
async function behindCode(): Promise<URLSearchParams> {
  const { url } = await fetch((await addressInCode(app, "二维码"))!);
  return new URL(url).searchParams;
}

it("invites to a live show by a poster whose code opens this very show, under the id of the share's record", async () => {
  const { id, title } = example.liveShowWithSigns;
  app = await App.start();
  await app.openScreen("live.show.list");
  await app.page.getByRole("tab", { name: "家庭财商" }).click();
  await app.page.locator("[role=tabpanel]:not([inert])").getByRole("button", { name: title }).click();
  await app.button("分享").click();
  await app.button("生成海报").click();
  await app.button("保存海报").waitFor();

  const saving = app.page.waitForEvent("download");
  await app.button("保存海报").click();
  const picture = await readFile(await (await saving).path());
  // An empty picture of this size has a tenth of that.
  expect(picture.length).toBeGreaterThan(50_000);
  expect((await behindCode()).get("value")).toBe(String(id));

  await app.button("分享海报").click();
  await app.button("微信好友").click();
  await app.page.getByRole("dialog", { name: "分享到微信好友" }).getByRole("button", { name: "完成" }).click();
  const shared = await behindCode();
  expect(shared.get("value")).toBe(String(id));
  await expect.poll(() => app.recordedShares()).toEqual([shared.get("parentId")]);
});
