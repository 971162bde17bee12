import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { showCard } from "./support/describedPages";

let app: App;

afterEach(() => app.close());

/** Returns the web page in the screen in front. */
const page = () => app.page.locator("iframe").last().contentFrame();

it("adds a product to a video from the enterprise's list, and shares the video", async () => {
  app = await App.start({ signedIn: true });
  const all = app.button("短视频更多");
  await showCard(app, { name: "ShortVideo", config: { title: { text: "短视频" } } }, all);
  await all.click();
  await page()
    .getByRole("button", { name: /金价有涨有跌/ })
    .click();
  await app.button("添加产品").click();
  await app.button("精选基金").click();
  await app.page.getByRole("checkbox", { name: /启航混合策略私募基金/ }).check();
  await app.button("完成").click();
  const product = app.button("启航混合策略私募基金");
  await product.click();
  await app.heading("产品详情").waitFor();

  // The product is still there after a restart of the app.
  await app.open();
  await all.click();
  await page()
    .getByRole("button", { name: /金价有涨有跌/ })
    .click();
  await product.waitFor();
  await app.button("转发客户").click();
  await app.button("微信好友").click();
  const card = app.page.getByRole("dialog", { name: "分享到微信好友" });
  const link = await card.getByText("%2Fshare%2FshotVideo").innerText();
  await card.getByRole("button", { name: "完成" }).click();
  await expect.poll(() => app.recordedShares()).toHaveLength(1);
  const shared = await (await fetch(link)).text();
  for (const text of ["金价有涨有跌", "启航混合策略私募基金", "林晓峰", "转发给朋友"]) expect(shared).toContain(text);
});

it("opens screens that the video's page requests, pauses the video meanwhile, and goes back within the page", async () => {
  app = await App.start();
  await app.openScreen("short.video.detail");
  const pressInPage = async (name: string) => page().getByRole("button", { name }).click();
  const film = app.page.locator("iframe").first().contentFrame().locator("video");
  const isPlaying = () => film.evaluate((video: HTMLVideoElement) => !video.paused);
  await app.button("添加产品").waitFor();
  await page().getByText("更多").click();
  for (const [request, title] of [
    ["查看文件", "产品说明书"],
    ["查看产品", "臻爱传家终身寿险（分红型）"],
  ] as const) {
    await pressInPage(request);
    await app.heading(title).waitFor();
    await expect.poll(isPlaying).toBe(false);
    await app.button("返回").click();
    await app.heading(title).waitFor({ state: "detached" });
    await expect.poll(isPlaying).toBe(true);
  }
  await pressInPage("分享视频");
  await app.button("取消").click();
  await page().getByText("onShareCancel").waitFor();

  await page().getByRole("link", { name: "转发须知" }).click();
  await page().getByRole("heading", { name: "转发须知" }).waitFor();
  await app.button("返回").click();
  await page().getByText("更多").waitFor();
});
