/*
 * Changes an adviser's picture, e-mail address, mobile number and password, and checks the stored
 * consent to the privacy policy. Refused input comes before accepted input in most forms, so each
 * form must recover from an error. Changes are confirmed from outside the form, by opening the app
 * again or by signing in with the new values.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import type { Edition } from "@sandbox/settings";
import { App } from "./support/App";

const { mobile } = example.adviser;
const newMobile = "13900139000";

let app: App;

afterEach(() => app.close());

async function openProfile(): Promise<void> {
  app = await App.start();
  await app.openScreen("studio.user.profile");
}

it("changes picture and e-mail address, and keeps a refused address for correction", async () => {
  await openProfile();
  // The locator is resolved anew at each use, so it also finds the picture after the app is opened
  // again.
  const avatar = app.button("林晓峰").locator("img").first();
  const before = await avatar.getAttribute("src");
  await app.button("林晓峰").click();
  await app.pickFiles("public/icons/icon-192.png", () => app.button("从手机相册选择").click());
  await app.button("完成").click();
  // Polls, because the new picture replaces the old one only some time after the press.
  await expect.poll(() => avatar.getAttribute("src")).not.toBe(before);

  await app.button(/^邮箱/).click();
  await app.field("邮箱").fill("lin.xf");
  await app.button("完成").click();
  await app.waitForMessage("邮箱格式不正确");
  // The row still shows the saved address, while the form behind it must hold the refused text.
  await app.button(/^邮箱 linxiaofeng@tavix.example/).click();
  expect(await app.field("邮箱").inputValue()).toBe("lin.xf");
  await app.field("邮箱").fill("lin.xf@tavix.example");
  await app.button("完成").click();
  await app.button(/^邮箱 lin.xf@tavix.example/).waitFor();

  await app.open();
  await app.openProfile();
  await app.button(/^邮箱 lin.xf@tavix.example/).waitFor();
  expect(await avatar.getAttribute("src")).toContain("/oss/tavix/avatar/");
});

it("changes the mobile number after SMS codes to both numbers", async () => {
  await openProfile();
  await app.button(/^手机号/).click();
  await app.button("获取验证码").click();
  // During the countdown the button's name is just the seconds, such as "59s".
  await app.button(/^\d+s$/).waitFor();
  // Moves the page's clock 61 seconds on, past the countdown, so that the button gets its first
  // name back.
  await app.page.clock.fastForward("01:01");
  await app.button("获取验证码").waitFor();
  await app.field("请输入验证码").fill("000000");
  await app.button("下一步").click();
  await app.waitForMessage("短信验证码错误或已过期");
  await app.field("请输入验证码").fill((await app.lastSent()).code!);
  await app.button("下一步").click();

  await app.heading("修改手机号").waitFor();
  await app.button("发送验证码").click();
  await app.waitForMessage("手机号不能为空");
  await app.field("请输入手机号").fill(newMobile);
  await app.button("发送验证码").click();
  // The countdown shows that the second message has been requested. Without this wait, lastSent()
  // could still return the code for the old number.
  await app.button(/^\d+s$/).waitFor();
  await app.field("请输入验证码").fill((await app.lastSent()).code!);
  await app.button("确认修改").click();

  await app.heading("修改手机号").waitFor({ state: "detached" });
  await app.openProfile();
  await app.button(`手机号 ${newMobile}`).waitFor();
  await app.button("退出当前账号").click();
  // The sign-in works only if the server has stored the new number.
  await app.signInAndWait(newMobile);
});

it.each<Edition>(["kro", "plexa"])("signs in again after a sign-out, and with a new password (%s)", async (edition) => {
  app = await App.start({ edition });
  await app.open();
  await app.signInAndWait();
  await app.openProfile();
  await app.button("退出当前账号").click();
  await app.heading("个人中心").waitFor({ state: "detached" });
  await app.signInAndWait();

  await app.openProfile();
  await app.button("登录密码").click();
  await app.button("确定").click();
  await app.waitForMessage("请输入原密码");
  await app.field("原密码").fill(example.password);
  await app.field("新密码").fill("new456");
  // One character short of the new password, so the two entries differ.
  await app.field("确认新密码").fill("new45");
  await app.button("确定").click();
  await app.waitForMessage("两次输入密码不一致");
  await app.field("确认新密码").fill("new456");
  await app.button("确定").click();
  await app.heading("修改登录密码").waitFor({ state: "detached" });
  await app.signInAndWait(mobile, "new456");
});

it("stores the consent to the privacy policy only after 同意", async () => {
  app = await App.start();
  await app.openScreen("user.privacy.policy");
  // Finds the entry by the end of its key, whatever stands before it. Without such an entry the
  // result is undefined.
  const consent = () => app.page.evaluate(() => Object.entries(localStorage).find(([key]) => key.endsWith("kro.user.privacy.policy"))?.[1]);
  await app.page.frameLocator("iframe").getByRole("heading", { name: "隐私权政策" }).waitFor();
  // Clears the storage once the policy is on the screen, so that anything found later was written
  // after this point.
  await app.page.evaluate(() => localStorage.clear());
  await app.button("不同意").click();
  await app.button("知道了").click();
  expect(await consent()).toBeUndefined();
  await app.button("同意").click();
  expect(await consent()).toBe("true");
});
