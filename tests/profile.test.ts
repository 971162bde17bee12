import { afterEach, beforeEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { listScreens } from "./look/lookAt";
import { App } from "./support/App";

const { mobile } = example.adviser;
const newMobile = "13900139000";

let app: App;

beforeEach(async () => {
  app = await App.start();
  await app.page.clock.install();
});

afterEach(async () => {
  await app.close();
  expect(app.errors).toEqual([]);
});

declare const openScreen: (name: string) => void;

/** Opens the screen for the example adviser, by its name. */
async function open(screen: string): Promise<void> {
  await listScreens(app.page, app.address);
  await app.page.evaluate((name) => openScreen(name), screen);
}

const profile = "studio.user.profile";
const button = (name: string | RegExp) => app.page.getByRole("button", { name });
const field = (name: string) => app.page.getByLabel(name, { exact: true });
const heading = (name: string) => app.page.getByRole("heading", { name, exact: true });

/** Waits for the message and until it has gone. */
async function says(text: string): Promise<void> {
  await app.page.getByText(text).waitFor();
  await app.page.clock.fastForward("00:03");
}

/** The code of the latest SMS. */
async function smsCode(): Promise<string> {
  const sent = await app.control<{ code: string }[]>("outbox");
  return sent.at(-1)!.code;
}

async function signInAnew(...typed: [mobile: string, password: string]): Promise<void> {
  await app.open();
  await app.signIn(...typed);
  await app.page.getByRole("tab", { name: "客户" }).waitFor();
}

it("changes picture and e-mail, and a refused address can be corrected", async () => {
  await open(profile);
  const avatar = button("林晓峰").locator("img").first();
  const before = await avatar.getAttribute("src");
  await button("林晓峰").click();
  const choosing = app.page.waitForEvent("filechooser");
  await app.page.getByRole("option", { name: "从手机相册选择" }).click();
  await (await choosing).setFiles("public/icons/icon-192.png");
  await button("完成").last().click();
  await expect.poll(() => avatar.getAttribute("src")).not.toBe(before);

  await button(/^邮箱/).click();
  await field("邮箱").fill("lin.xf");
  await button("完成").click();
  await says("邮箱格式不正确");
  await button(/^邮箱 linxiaofeng@tavix.example/).click();
  expect(await field("邮箱").inputValue()).toBe("lin.xf");
  await field("邮箱").fill("lin.xf@tavix.example");
  await button("完成").click();
  await button(/^邮箱 lin.xf@tavix.example/).waitFor();

  await open(profile);
  await button(/^邮箱 lin.xf@tavix.example/).waitFor();
  expect(await avatar.getAttribute("src")).toContain("/oss/tavix/avatar/");
});

it("changes the mobile number after a code to each phone", async () => {
  await open(profile);
  await button(/^手机号/).click();
  await button("获取验证码").click();
  await button(/^\d+s$/).waitFor();
  await app.page.clock.fastForward("01:01");
  await button("获取验证码").waitFor();
  await field("请输入验证码").fill("000000");
  await button("下一步").click();
  await says("短信验证码错误或已过期");
  await field("请输入验证码").fill(await smsCode());
  await button("下一步").click();

  await heading("修改手机号").waitFor();
  await button("发送验证码").click();
  await says("手机号不能为空");
  await field("请输入手机号").fill(newMobile);
  await button("发送验证码").click();
  await button(/^\d+s$/).waitFor();
  await field("请输入验证码").last().fill(await smsCode());
  await button("确认修改").click();
  await heading("个人信息").waitFor();
  await heading("修改手机号").waitFor({ state: "detached" });

  await app.page.evaluate(() => localStorage.clear());
  await signInAnew(newMobile, example.password);
});

it("changes the password, with which the adviser then signs in", async () => {
  await open(profile);
  await button("登录密码").click();
  await button("确定").click();
  await says("请输入原密码");
  await field("原密码").fill(example.password);
  await field("新密码").fill("new456");
  await field("确认新密码").fill("new45");
  await button("确定").click();
  await says("两次输入密码不一致");
  await field("确认新密码").fill("new456");
  await button("确定").click();
  await expect.poll(() => app.page.evaluate(() => JSON.stringify(localStorage))).not.toContain(mobile);
  await signInAnew(mobile, "new456");
});

it("signs out", async () => {
  await open(profile);
  await button("退出当前账号").click();
  await expect.poll(() => app.page.evaluate(() => JSON.stringify(localStorage))).not.toContain(mobile);
  await signInAnew(mobile, example.password);
});

it("insists on the consent to the privacy policy", async () => {
  const consent = () => app.page.evaluate(() => Object.entries(localStorage).find(([key]) => key.endsWith("kro.user.privacy.policy"))?.[1]);
  await open("user.privacy.policy");
  await app.page.evaluate(() => localStorage.clear());
  await app.page.frameLocator("iframe").getByRole("heading", { name: "隐私权政策" }).waitFor();
  await button("不同意").click();
  await button("知道了").click();
  expect(await consent()).toBeUndefined();
  await button("同意").last().click();
  expect(await consent()).toBe("true");
});
