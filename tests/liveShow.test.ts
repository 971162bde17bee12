import { readFile } from "node:fs/promises";
import { afterEach, expect, it } from "vitest";
import { escapeText } from "@sandbox/pictures/svgPicture";
import { example } from "@sandbox/seed/examples";
import { addressInCode } from "./support/addressInCode";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/** Returns the page that the poster's code opens, and the id of the share in its address. */
async function openCode() {
  const reply = await fetch((await addressInCode(app, "二维码"))!);
  return { page: await reply.text(), share: new URL(reply.url).searchParams.get("parentId") };
}

it("creates a poster whose code opens the live show with the id of the recorded share", async () => {
  const { title } = example.liveShowWithSigns;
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
  // An empty picture of this size has only about 5,000 bytes.
  expect(picture.length).toBeGreaterThan(50_000);
  const heading = `<h1>${escapeText(title)}</h1>`;
  expect((await openCode()).page).toContain(heading);

  await app.button("分享海报").click();
  await app.button("微信好友").click();
  await app.page.getByRole("dialog", { name: "分享到微信好友" }).getByRole("button", { name: "完成" }).click();
  const { page, share } = await openCode();
  expect(page).toContain(heading);
  await expect.poll(() => app.recordedShares()).toEqual([share]);
});
