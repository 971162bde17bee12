/*
 * Sets, changes and removes the pattern that locks the app, and checks what the lock hides, what
 * it lets through and when it gives up. Each test starts on the settings page of the lock, and
 * most steps go through one helper that draws with the mouse. Messages on the screen tell the
 * tests when the next drawing can begin, so drawing and waiting alternate.
 */
import { afterEach, beforeEach, expect, it } from "vitest";
import { App } from "./support/App";
import { phone } from "./support/browser";

let app: App;

beforeEach(async () => {
  app = await App.start();
  await app.openScreen("studio.user.profile");
  await app.button("手势密码").click();
});

afterEach(() => app.close());

const lockSwitch = () => app.page.getByRole("switch", { name: "手势密码" });
const waitForText = (text: string) => app.page.getByText(text).waitFor();
const mainScreen = () => app.page.getByRole("tab", { name: "客户" });

/** Connects the dots with these numbers. */
async function draw(pattern: string): Promise<void> {
  const pad = app.page.getByRole("application").last();
  await pad.waitFor();
  // Dots measured while the screen is still sliding in would be at other places by the time the
  // mouse gets there.
  await app.page.locator("#frame:not([data-moving])").waitFor();
  const { mouse } = app.page;
  const dots = pad.locator("g");
  // "1258" becomes the dots 1, 2, 5 and 8. They count from one, but `nth` from zero, so dot 1 is
  // `nth(0)`.
  for (const [index, dot] of Array.from(pattern, Number).entries()) {
    const { x, y, width, height } = (await dots.nth(dot - 1).boundingBox())!;
    await mouse.move(x + width / 2, y + height / 2);
    // Pressed after the first move, so that the stroke begins on the first dot.
    if (index === 0) await mouse.down();
  }
  await mouse.up();
}

async function setPattern(): Promise<void> {
  await lockSwitch().click();
  await waitForText("绘制解锁图案");
  await draw("1258");
  await waitForText("请再次绘制解锁图案");
  await draw("1258");
  await waitForText("修改手势密码");
}

it("asks for the pattern at each start, and signs out and ends the lock after five wrong ones, even if the app is reloaded", async () => {
  await setPattern();
  await app.open();
  await waitForText("请输入手势密码");
  // Going back must not get round the lock, so the pad still has to be there for the next drawing.
  await app.page.goBack();
  // Three dots are too few to count as an attempt: the first wrong pattern after this still leaves
  // four.
  await draw("125");
  await waitForText("输入长度不够，请重试");
  for (const left of [4, 3]) {
    await draw("1259");
    await waitForText(`还可以再输入${left}次`);
  }
  // Reopens the app after two wrong patterns. The count has to go on at two left instead of
  // starting again at four.
  await app.open();
  await waitForText("请输入手势密码");
  for (const left of [2, 1]) {
    await draw("1259");
    await waitForText(`还可以再输入${left}次`);
  }
  await draw("1259");
  await waitForText("手势密码连续输错五次，请重新登录");
  await app.signIn();
  await mainScreen().waitFor();

  // The lock ended with the sign-out, so this start leads straight to the main screen.
  await app.open();
  await mainScreen().click();
});

it("keeps a screen that a push message opens behind the lock", async () => {
  await setPattern();
  await app.open();
  await waitForText("请输入手势密码");
  const push = (order: object) => app.control<{ received: number }>("push", order);
  // Repeats a harmless message until one receiver is reported, because the app may not be
  // connected yet. A message sent too early would be lost.
  await expect.poll(async () => (await push({ event: "ConversationRefresh" })).received).toBe(1);
  await push({ event: "DidOpenMessage", message: { extra: { noticeType: "6" } } });
  const opened = app.page.getByText("预约处理");
  // Attached means in the document but not necessarily visible. The screen opens behind the lock,
  // and becomes visible after the pattern is drawn.
  await opened.waitFor({ state: "attached" });
  await draw("1258");
  await opened.waitFor();
  await app.page.goBack();
  await mainScreen().click();
});

/** Puts the app into the background for longer than it stays unlocked. */
async function leaveForLong(): Promise<void> {
  const setHidden = (hidden: boolean) =>
    app.page.evaluate((value) => {
      // Puts an own property over the browser's getter. It must be configurable, or the second
      // call couldn't define it again.
      Object.defineProperty(document, "hidden", { configurable: true, value });
      document.dispatchEvent(new Event("visibilitychange"));
    }, hidden);
  await setHidden(true);
  // Moves the page's clock on by six minutes while the page counts as hidden.
  await app.page.clock.fastForward("06:00");
  await setHidden(false);
  await waitForText("请输入手势密码");
}

it("hides the picture editor while the app is locked, then restores it, and closes it after a sign-out", async () => {
  await setPattern();
  await app.page.goBack();
  const cutting = app.page.getByRole("dialog", { name: "裁剪图片" });
  const picture = cutting.locator("img");
  const cut = async () => {
    await app.button("林晓峰").click();
    await app.pickFiles("public/icons/icon-192.png", () => app.button("从手机相册选择").click());
    await picture.waitFor();
  };

  await cut();
  await app.page.mouse.move(180, 300);
  await app.page.mouse.wheel(0, -200);
  // The style holds the zoom made with the wheel, so an equal value after unlocking shows that the
  // editor came back as it was left.
  const place = await picture.getAttribute("style");
  await leaveForLong();
  expect(await cutting.count()).toBe(0);
  await draw("1258");
  await cutting.waitFor();
  expect(await picture.getAttribute("style")).toBe(place);
  const before = await app.button("林晓峰").locator("img").first().getAttribute("src");
  await app.button("完成").click();
  await expect.poll(() => app.button("林晓峰").locator("img").first().getAttribute("src")).not.toBe(before);

  await cut();
  // Locks the app with the editor open again. This time five wrong patterns end in a sign-out,
  // after which the picture must not come back.
  await leaveForLong();
  for (const left of [4, 3, 2, 1]) {
    await draw("1259");
    await waitForText(`还可以再输入${left}次`);
  }
  await draw("1259");
  await app.signIn();
  await mainScreen().waitFor();
  expect(await picture.count()).toBe(0);
});

it("requires the current pattern to change it or to turn the lock off", async () => {
  await lockSwitch().click();
  await draw("123");
  await waitForText("至少连接4个点，请重试");
  // Leaving before a pattern is set must keep the lock off.
  await app.page.goBack();
  await expect.poll(() => lockSwitch().isChecked()).toBe(false);

  await setPattern();
  await app.page.getByRole("button", { name: "修改手势密码" }).click();
  await waitForText("请输入原手势密码");
  await draw("1258");
  await waitForText("绘制解锁图案");
  await draw("7456");
  await waitForText("请再次绘制解锁图案");
  // Differs from the first drawing and is refused. The first one is kept, so a single "7456"
  // afterwards completes the change.
  await draw("1258");
  await waitForText("与上次绘制不一致，请重新绘制");
  await draw("7456");

  await lockSwitch().click();
  // The old pattern now counts as a wrong attempt, which proves that the new one has replaced it.
  await draw("1258");
  await waitForText("还可以再输入4次");
  await app.page.goBack();
  await expect.poll(() => lockSwitch().isChecked()).toBe(true);
  await lockSwitch().click();
  await waitForText("请输入原手势密码");
  await draw("7456");
  // The entry for changing the pattern disappears with the lock, so this waits until it is really
  // off.
  await app.page.getByText("修改手势密码").first().waitFor({ state: "detached" });
  await app.open();
  await mainScreen().click();
});

it("can be unlocked in portrait after a start in landscape", async () => {
  await setPattern();
  await app.page.setViewportSize({ width: 915, height: phone.viewport.width });
  await app.open();
  await waitForText("请输入手势密码");
  await app.page.setViewportSize(phone.viewport);
  // The right edge of the last dot has to lie within the portrait width, or the pad has kept its
  // size from the landscape start.
  const { x, width } = (await app.page.getByRole("application").last().locator("g").last().boundingBox())!;
  expect(x + width).toBeLessThan(phone.viewport.width);
  await draw("1258");
  await mainScreen().waitFor();
});
