import type { FrameLocator } from "playwright-core";
import { afterEach, beforeEach, expect, it } from "vitest";
import { App } from "./support/App";
import { phone } from "./support/browser";

let app: App;
/** The address of the enterprise's pages. */
let site: string;

beforeEach(async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  site = JSON.parse(await app.page.locator("#build-config").innerText()).domain.baseH5;
  await app.waitForMainScreen();
});

afterEach(() => app.close());

/** Opens a web page from a push message of the enterprise. */
async function openPage(url: string): Promise<FrameLocator> {
  await app.control("push", { event: "DidOpenMessage", message: { extra: { noticeType: "17", url } } });
  await app.page.locator("iframe").waitFor();
  return app.page.frameLocator("iframe");
}

it("goes back through the links of a web page, and closes the page from any of them", async () => {
  const page = await openPage(`${site}/share/product?value=kp20001`);
  await app.heading("稳盈季季鑫一号").waitFor();
  await page.getByRole("link", { name: /资产配置/ }).click();
  await app.heading("家庭资产配置：稳健为先，兼顾成长").waitFor();
  await app.button("返回").click();
  await app.heading("稳盈季季鑫一号").waitFor();
  await app.button("关闭").waitFor({ state: "hidden" });

  await page.getByRole("link", { name: /资产配置/ }).click();
  await app.button("关闭").click();
  await app.waitForMainScreen();
});

it("opens only one screen for each touch in a web page, even if the page requests more", async () => {
  const pushy = "https://pushy.example/";
  const script = `const say = (type, data) => parent.postMessage(JSON.stringify({ type, data }), "*");
    setInterval(() => {
      say("showPdf", { fileUrl: "${pushy}a.pdf" });
      say("openWebPage", { url: "${pushy}b" });
      say("hyperlink", { url: "${pushy}c" });
      say("changeDocTitle", { title: "问了" + (window.requestCount = (window.requestCount ?? 0) + 1) + "次" });
    }, 20);`;
  await app.page.route(`${pushy}**`, (route) =>
    route.fulfill({
      contentType: "text/html;charset=utf-8",
      body: route.request().url() === pushy ? `<p>看看</p><script>${script}</script>` : "",
    }),
  );
  const page = await openPage(pushy);
  const screens = () => app.page.locator("[data-screen]").count();
  /** Waits until the page has sent its requests twenty more times. */
  const waitForRequests = () =>
    page.locator("body").evaluate(async () => {
      const { requestCount } = window as unknown as { requestCount: number };
      while ((window as unknown as { requestCount: number }).requestCount < requestCount + 20) await new Promise(requestAnimationFrame);
    });
  await waitForRequests();
  const atFirst = await screens();

  // One screen opens for the touch, no matter which of the page's requests comes first.
  await page.getByText("看看").click();
  await expect.poll(screens).toBe(atFirst + 1);
  await app.button("返回").click();
  await expect.poll(screens).toBe(atFirst);
  await waitForRequests();
  expect(await screens()).toBe(atFirst);
  await app.button("返回").click();
  await app.waitForMainScreen();
});

it("shows a document of a web page with Chinese characters, and returns to the page", async () => {
  const page = await openPage(`${site}/share/product?value=kp20001`);
  await page.getByRole("link", { name: /产品说明书/ }).click();
  await app.heading("产品说明书").waitFor();
  const sheet = app.page.getByRole("figure", { name: "第 1 页" });
  await sheet.locator("canvas").waitFor();
  expect(await sheet.locator("canvas").evaluate(inkInTitle)).toBeGreaterThan(0.02);
  await app.button("返回").click();
  await app.heading("稳盈季季鑫一号").waitFor();
});

it("draws the next page of a document before it comes into view", async () => {
  await app.page.setViewportSize({ ...phone.viewport, height: 600 });
  await app.openScreen("components.pdf");
  const next = app.page.getByRole("figure", { name: "第 2 页" });
  await next.locator("canvas").waitFor({ state: "attached" });
  expect(await next.evaluate((sheet) => sheet.getBoundingClientRect().top - innerHeight)).toBeGreaterThan(0);
});

it("plays a video automatically, even if its link redirects to another site", async () => {
  const films = `${site.replace("localhost", "127.0.0.1")}/films`;
  const contentType = "text/html";
  const film = `<video autoplay src="/media/market-review.mp4" onplaying="fetch('/plays')"></video>`;
  await app.page.route(films, (route) => route.fulfill({ contentType, body: film }));
  await app.page.route(`${site}/share/product**`, async (route) => {
    // Taps in the app, because browsers play no video before the first tap.
    await app.page.mouse.click(200, 25);
    await route.fulfill({ contentType, body: `<script>location.replace("${films}")</script>` });
  });
  // The page itself reports that the video plays, because a check by Playwright would count as a tap in the page.
  const plays = app.page.waitForRequest("**/plays");
  await app.openScreen("discovery.display.link");
  expect((await plays).frame().url()).toBe(films);
});

/** Runs in the page. Returns the share of white pixels in the area of the title, which is white on blue. */
function inkInTitle(canvas: Element): number {
  const { width, height } = canvas as HTMLCanvasElement;
  const { data } = (canvas as HTMLCanvasElement)
    .getContext("2d")!
    .getImageData(0, Math.round(height * 0.26), Math.round(width * 0.6), Math.round(height * 0.05));
  let white = 0;
  for (let place = 0; place < data.length; place += 4) white += data[place]! > 200 ? 1 : 0;
  return white / (data.length / 4);
}
