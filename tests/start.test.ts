import type { Locator } from "playwright-core";
import { afterEach, beforeEach, expect, it } from "vitest";
import { global } from "@/common/global";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

const mainScreen = ["首页", "服务", "工作室", "客户", "学习"];

let app: App;

beforeEach(async () => {
  app = await App.start();
  await app.open();
});

afterEach(() => app.close());

const tabs = () => app.page.getByRole("tab").allInnerTexts();
const form = () => app.button("登录");

it("shows the main screen with its five tabs after the sign-in and after a reload", async () => {
  await app.signInAndWait();
  expect(await tabs()).toEqual(mainScreen);

  await app.page.getByRole("tab", { name: "客户" }).click();
  await app.heading("客户").waitFor();
  await app.open();
  await app.waitForMainScreen();
});

it("has the theme for the library's controls, and applies a screen's own styles over those of all screens", async () => {
  await app.signInAndWait();
  expect(await app.page.evaluate(() => getComputedStyle(document.body).getPropertyValue("--adm-color-text"))).toBe("#333");
  await app.button("转发助手").click();
  const invitation = "添加微信公众号文章链接";
  await app.button(invitation).click();
  expect(await app.field(invitation).evaluate((field) => getComputedStyle(field).padding)).toBe("12px");
});

it("shows why a sign-in failed, and keeps the mobile number", async () => {
  await app.signIn(example.adviser.mobile, "wrong1");
  await app.waitForMessage("手机号或密码错误");
  expect(await app.field("手机号").inputValue()).toBe(example.adviser.mobile);

  await app.signIn(example.adviserUnderReview.mobile);
  await app.heading("等待审核").waitFor();
  await app.open();
  await form().waitFor();
});

it("returns to the sign-in form when the token has become invalid, after a reload and during use", async () => {
  await app.signInAndWait();
  await app.control("reset", {});
  await app.open();
  await form().waitFor();

  await app.signInAndWait();
  await app.control("push", { event: "DidOtherDeviceLogin", message: {} });
  await form().waitFor();
});

it("shows the sign-in form at once while the server doesn't reply", async () => {
  await app.signInAndWait();
  await silencePlatform();
  await app.control("push", { event: "DidOtherDeviceLogin", message: {} });
  await runClockUntilVisible(form());
  await form().waitFor();

  await app.open();
  await runClockUntilVisible(form());
  await form().waitFor();
});

it("starts with the stored settings while the server doesn't reply", async () => {
  await app.signInAndWait();
  await app.page.waitForFunction((key) => Object.keys(localStorage).some((name) => name.endsWith(key)), global.STORAGE_GLOBAL_APPS_CONFIG);
  await silencePlatform();
  await app.open();
  const tab = app.page.getByRole("tab", { name: "客户" });
  await runClockUntilVisible(tab);
  await tab.waitFor();
});

async function silencePlatform(): Promise<void> {
  await app.pauseClock();
  await app.page.route(/\/(api|[^/]+\.json|v1\/.*)(\?.*)?$/, () => {});
}

/** Advances the page's clock until the element is visible, but by less than a second, so that no request times out. */
async function runClockUntilVisible(element: Locator): Promise<void> {
  for (let step = 0; step < 90 && !(await element.isVisible()); step++) {
    await app.page.clock.runFor(10);
    await app.page.waitForTimeout(200);
  }
}

it("says that the network is slow if the app takes long to load", async () => {
  await app.page.route(/\.js$/, () => {});
  await app.page.goto(app.address, { waitUntil: "commit" });
  const hint = app.page.getByText("网络较慢，请稍候");
  await hint.waitFor({ state: "attached" });
  expect(await hint.isVisible()).toBe(false);
  // Skips the delay of five seconds.
  await hint.evaluate((element) => element.getAnimations().forEach((animation) => animation.finish()));
  await hint.waitFor();
});

it("opens the main screen as soon as a notification reports the adviser's approval", async () => {
  const { mobile } = example.adviserUnderReview;
  await app.signIn(mobile);
  await app.heading("等待审核").waitFor();
  await app.control("approve", { mobile, status: 1 });
  await app.control("push", { event: "DidOpenMessage", message: { extra: { noticeType: 9, ifaNotice: 1 } } });
  await app.page.getByRole("tab", { name: "客户" }).waitFor();
});

it("signs out in all tabs of the browser", async () => {
  await app.signInAndWait();
  const [other] = await Promise.all([app.page.waitForEvent("popup"), app.page.evaluate(() => void window.open("/"))]);
  await other.getByRole("button", { name: "全部应用" }).click();
  await other.getByRole("button", { name: "个人中心" }).click();
  await other.getByText("退出当前账号").click();
  // Reads the text without a locator, which can hang after a page in the background has reloaded itself.
  const text = () => app.page.evaluate(() => document.body.innerText);
  await expect.poll(text).toContain("手机验证码登录");
});

it("opens a push message's screen above the tabs, and the back key closes it", async () => {
  await app.signInAndWait();
  await app.control("push", { event: "DidOpenMessage", message: { extra: { noticeType: "6" } } });
  await app.heading("预约处理").waitFor();
  await app.page.goBack();
  await app.waitForMainScreen();
});

it("shows the enterprise's advertisement when the app starts, then the first screen", async () => {
  const page = { constant: { urlPrefix: { assets: app.address } }, screen: { ad: { cover: "/icons/icon-512.png", duration: 3 } } };
  const value = JSON.stringify({ value: JSON.stringify(page) });
  await app.control("answer", { name: "passport.card.config", times: 99, body: { code: 0, value } });
  const skip = app.page.getByRole("button", { name: /^跳过/ });
  // Opens the app several times, because it loads the configuration at one start, and the picture at the next.
  await expect
    .poll(async () => {
      // Waits for the configuration, which loads after the first screen. A restart would cancel it.
      await Promise.all([app.page.waitForResponse(/passport/), app.open()]);
      await skip.or(form()).waitFor();
      return skip.isVisible();
    })
    .toBe(true);
  await app.page.clock.runFor("00:04");
  await form().waitFor();
});
