import { readFile } from "node:fs/promises";
import { afterEach, expect, it } from "vitest";
import { toPng } from "@sandbox/pictures/toPng";
import { App } from "./support/App";
import { slideAway } from "./support/slideAway";

let app: App;

afterEach(() => app.close());

/** Returns a red photo with a blue right end. It is too large for a phone to move smoothly. */
async function widePhoto(): Promise<Buffer> {
  const colours = `<path fill="#f00" d="M0 0h3200v1000H0z"/><path fill="#00f" d="M3200 0h800v1000h-800z"/>`;
  const { body } = await toPng(`<svg xmlns="http://www.w3.org/2000/svg" width="4000" height="1000">${colours}</svg>`, { hasText: false });
  return Buffer.from(body);
}

async function savePoster(): Promise<Buffer> {
  const saving = app.page.waitForEvent("download");
  await app.button("下载").click();
  return readFile(await (await saving).path());
}

/** Returns a picture's height divided by its width, and the colour in the middle of its upper half: red, green and blue from 0 to 5. */
const analyse = (picture: Buffer) =>
  app.page.evaluate(
    async (address) => {
      const bitmap = await createImageBitmap(await (await fetch(address)).blob());
      const { width, height } = bitmap;
      const context = new OffscreenCanvas(width, height).getContext("2d")!;
      context.drawImage(bitmap, 0, 0);
      const [red, green, blue] = context.getImageData(width / 2, height / 4, 1, 1).data;
      return { shape: height / width, colour: [red, green, blue].map((part) => Math.round(part! / 51)) };
    },
    `data:image/png;base64,${picture.toString("base64")}`,
  );

it("saves a poster with the adviser's card, and then one from a cropped photo without the card", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.button("精品海报").click();
  await app.page.getByRole("button", { name: "海报1", exact: true }).first().click();
  await app.heading("分享海报").waitFor();
  // The saved picture is made from a copy of the poster. The copy must be invisible, or it would cover the previous screen during the
  // transition.
  expect(await app.page.getByAltText("海报", { exact: true }).evaluate((copy) => copy.checkVisibility({ opacityProperty: true }))).toBe(
    false,
  );
  const withCard = await savePoster();
  expect((await analyse(withCard)).shape).toBeCloseTo(442 / 261, 2);
  // An empty picture of this size has only about 5,000 bytes.
  expect(withCard.length).toBeGreaterThan(50_000);
  await expect.poll(() => app.recordedShares()).toEqual([expect.any(String)]);

  // The back key only closes the list of share targets.
  await app.button("分享").click();
  await app.page.goBack();
  await app.button("返回").click();
  await app.button("制作海报").click();
  await app.button("添加图片").click();
  const photo = { name: "photo.png", mimeType: "image/png", buffer: await widePhoto() };
  await app.pickFiles(photo, () => app.button("从照片库选择").click());

  const cutting = app.page.getByRole("figure", { name: "要裁剪的图片" });
  await cutting.locator("img").waitFor();
  const { x, y, width } = (await cutting.boundingBox())!;
  for (let pulls = 0; pulls < 4; pulls++) {
    await app.page.mouse.move(x + width - 10, y + 50);
    await app.page.mouse.down();
    await app.page.mouse.move(x + 10, y + 60, { steps: 5 });
    await app.page.mouse.up();
  }
  await app.button("修改").click();
  await app.heading("制作海报").waitFor({ state: "hidden" });
  await app.page.goBack();
  await app.button("隐藏名片").click();
  await app.button("完成").click();
  expect(await analyse(await savePoster())).toEqual({ shape: expect.closeTo(366 / 261, 2), colour: [0, 0, 5] });
  expect(await app.recordedShares()).toHaveLength(1);
});

it("opens the last category with swipes", async () => {
  app = await App.start();
  await app.openScreen("leads.poster");
  const categories = app.page.getByRole("tablist").filter({ has: app.page.getByRole("tab", { name: "早安" }) });
  const tabs = categories.getByRole("tab");
  await tabs.first().waitFor();
  const openPage = app.page.locator("[role=tabpanel]:not([inert])").last();
  for (const name of (await tabs.allInnerTexts()).slice(1)) {
    await slideAway(app, openPage);
    await tabs.and(app.page.getByRole("tab", { name, selected: true })).waitFor();
  }
});
