/*
 * Tests the editor that turns a copied article into a page an adviser can forward. The tests edit
 * inside the editor's frame with real key presses, save with the forward button, and then mostly
 * open the resulting link in a separate page, as a customer would. They cover failed uploads,
 * scripts in the article, the view above the keyboard, undo, and the reduction of pasted photos.
 */
import type { Locator, Page } from "playwright-core";
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { phone, sharedBrowser } from "./support/browser";

let app: App;

afterEach(() => app.close());

/** The text of the article in the editor's frame. */
const text = (): Locator => app.page.frameLocator('iframe[title="网页内容"]').getByRole("textbox", { name: "文章正文" });

/**
 * Saving comes first and the choice of a target second. The caller waits for the message that
 * tells whether the save succeeded.
 */
async function forwardTo(target: string): Promise<void> {
  await app.button("保存并转发").click();
  await app.button(target).click();
}

/** Opens the shared article as a customer. */
async function openShared(): Promise<Page> {
  // Reads the link from the share dialog before the next press closes it.
  const link = await app.page.getByText("/share/assistant").innerText();
  await app.button("完成").click();
  const customer = await (await sharedBrowser()).newPage(phone);
  await customer.goto(link);
  return customer;
}

it("turns a copied article into a page of the adviser, and keeps the edits after a failed upload", async () => {
  app = await App.start({ signedIn: true });
  // Written as source text, because it is pasted into a script that runs in the page and can't
  // reach variables of this test.
  const readText = "() => Promise.resolve('https://mp.weixin.qq.com/s/deposit-rates')";
  await app.page.addInitScript(`Object.defineProperty(navigator, "clipboard", { value: { readText: ${readText} } })`);
  // An init script runs only in pages that load after it was added, so the app is opened now and
  // not before.
  await app.open();
  await app.button("前往【转发助手】编辑").click();
  const advertisement = text().locator("section").filter({ hasText: "【广告】" });
  await advertisement.selectText();
  await app.page.keyboard.press("Backspace");
  // The second key deletes the picture above the heading.
  await text().getByRole("heading", { name: "先分清楚三种钱" }).click();
  // Home puts the caret at the start of the heading, so that Backspace deletes what stands before
  // it and not a letter.
  for (const key of ["Home", "Backspace"]) await app.page.keyboard.press(key);
  await text().locator("img").waitFor({ state: "detached" });
  await text().getByText("如果拿不准，找您的理财师聊一聊").click();
  await app.page.keyboard.press("End");
  await app.page.keyboard.type("我的电话就在名片上。");
  await app.button("隐藏模块").click();

  // Breaks only the uploads. Other requests to the same addresses still get through with
  // `fallback`.
  await app.page.route("**/oss/**", (route) => (route.request().method() === "PUT" ? route.abort() : route.fallback()));
  await forwardTo("朋友圈");
  await app.waitForMessage("保存失败");
  // The typed sentence must still be in the editor, since the second attempt saves it without
  // typing it again.
  await text().getByText("我的电话就在名片上。").waitFor();
  await app.page.unroute("**/oss/**");

  await forwardTo("朋友圈");
  await app.waitForMessage("保存成功");
  const customer = await openShared();
  // Exactly one share is expected, so the failed attempt must not have left a record.
  await expect.poll(() => app.recordedShares()).toEqual([new URL(customer.url()).searchParams.get("parentId")]);
  await customer.getByText("我的电话就在名片上。").waitFor();
  await customer.getByRole("heading", { name: "先分清楚三种钱" }).waitFor();
  expect(await customer.getByText("【广告】").count()).toBe(0);
  expect(await customer.getByText("资深财富顾问").count()).toBe(0);
  await customer.close();
});

it("runs no script of a copied article, neither in the app nor for customers", async () => {
  app = await App.start();
  await app.openScreen("leads.helper.transmit.edit@hostile");
  // Links in the editor don't open, because the edits would be lost.
  await text().getByText("点这里领红包").click();
  await forwardTo("微信好友");
  await app.waitForMessage("保存成功");
  const customer = await openShared();
  await customer.getByText("“老师带单”").waitFor();
  await customer.getByText("点击查看完整名单").click();
  // Looks into every frame of both pages, because a script in a nested frame would set the
  // variable on that frame's own window.
  for (const frame of [...app.page.frames(), ...customer.frames()]) expect(await frame.evaluate(() => "articleRan" in window)).toBe(false);
  expect(await customer.locator("form, input, [onerror], section script, section style").count()).toBe(0);
  await customer.close();
});

it("keeps the edited line visible above the keyboard, and undoes all edits with 重置", async () => {
  app = await App.start();
  await app.openScreen("leads.helper.transmit.edit");
  const lastLine = text().getByText("往期推荐");
  await lastLine.click();
  // A lower window stands in for the keyboard that covers the bottom of a phone's screen.
  await app.page.setViewportSize({ ...phone.viewport, height: 330 });
  const topOf = async (shown: Locator) => (await shown.boundingBox())!.y;
  // Compares the tops of the elements with a margin of 20 pixels on both sides. With the heading
  // at 10 and the button at 290, the line's top has to lie between 30 and 270.
  const isInView = async (line: Locator) =>
    (await topOf(line)) > (await topOf(app.heading("编辑文章"))) + 20 && (await topOf(line)) + 20 < (await topOf(app.button("保存并转发")));
  await expect.poll(() => isInView(lastLine)).toBe(true);
  await app.page.keyboard.press("End");
  // Eight new lines push the caret further down, so the editor has to keep scrolling while
  // somebody types.
  for (let line = 1; line <= 8; line += 1) {
    await app.page.keyboard.press("Enter");
    await app.page.keyboard.type(`第 ${line} 行`);
  }
  await expect.poll(() => isInView(text().getByText("第 8 行"))).toBe(true);

  await app.button("重置").click();
  await text().getByText("第 8 行").waitFor({ state: "detached" });
  await lastLine.waitFor();
});

it("deletes the pictures of an article one by one, and restores them with undo", async () => {
  app = await App.start();
  const article = `<p>前文</p><section><img src="/1.png"><img src="/2.png"></section><h2>小标题</h2>`;
  // Replaces the fetched article by a tiny one with two adjacent pictures. This must be set before
  // the screen opens and requests it.
  await app.page.route("**/relay/article?*", (route) => route.fulfill({ body: `<div id="js_content">${article}</div>` }));
  await app.openScreen("leads.helper.transmit.edit");
  const heading = text().getByRole("heading", { name: "小标题" });
  await heading.click();
  await app.page.keyboard.press("Home");
  const pictures = () => text().locator("img").count();
  // The two pictures share a section, so a Backspace that removed the whole section would leave 0
  // instead of 1 after the first press. The heading must survive both presses.
  for (const left of [1, 0]) {
    await app.page.keyboard.press("Backspace");
    await expect.poll(pictures).toBe(left);
    await heading.waitFor();
  }
  // Six presses for two deletions leave room for a deletion that takes several undo steps.
  for (let step = 1; step <= 6; step += 1) await app.page.keyboard.press("Control+z");
  await expect.poll(pictures).toBe(2);
});

it("shows customers a pasted photo in a reduced size", async () => {
  app = await App.start();
  await app.openScreen("leads.helper.transmit.edit");
  await text().getByText("往期推荐").click();
  // Safari pastes photos as blob URLs.
  await text().evaluate(async () => {
    const photo = Object.assign(document.createElement("canvas"), { width: 4000, height: 1000 });
    photo.getContext("2d")!.fillRect(0, 0, 4000, 500);
    // `toBlob` reports through a callback, hence the promise around it.
    const file = await new Promise<Blob | null>((resolve) => photo.toBlob(resolve));
    document.execCommand("insertHTML", false, `<img alt="合影" src="${URL.createObjectURL(file!)}">`);
  });
  await forwardTo("微信好友");
  await app.waitForMessage("保存成功");
  const customer = await openShared();
  const photo = customer.getByAltText("合影");
  // `naturalWidth` is the width of the file itself and not of its display, so it shows that the
  // 4000 pixels were reduced before customers load the photo.
  await expect.poll(() => photo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(2248);
  await customer.close();
});

it("reduces a photo that was pasted as a data URL before the text leaves the editor", async () => {
  app = await App.start();
  await app.openScreen("leads.helper.transmit.edit");
  await text().getByText("往期推荐").click();
  // Chrome pastes photos as data URLs.
  const pastedLength = await text().evaluate(() => {
    const photo = Object.assign(document.createElement("canvas"), { width: 3000, height: 1000 });
    const context = photo.getContext("2d")!;
    const grain = context.createImageData(3000, 1000);
    // Every fourth byte is the opacity, set to 255. The others get random values from 100 up to
    // 112, because noise compresses badly and makes the data URL long.
    grain.data.forEach((_, index) => (grain.data[index] = index % 4 === 3 ? 255 : 100 + Math.random() * 12));
    context.putImageData(grain, 0, 0);
    const address = photo.toDataURL();
    document.execCommand("insertHTML", false, `<img alt="合影" src="${address}">`);
    return address.length;
  });
  await app.page.evaluate(() => {
    // Notes the length of each content message in the page's title, where the test can read it
    // after the save.
    const note = ({ data }: MessageEvent) => String(data).startsWith('{"type":"content"') && (document.title = String(data.length));
    window.addEventListener("message", note);
  });
  await forwardTo("微信好友");
  await app.waitForMessage("保存成功");
  // With 9 million pasted characters, for example, the whole message has to stay below 3 million.
  expect(Number(await app.page.title())).toBeLessThan(pastedLength / 3);
});
