import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import type { Edition } from "@sandbox/settings";
import { App } from "./support/App";

const newMobile = "13900139000";
const password = "secret1";

let app: App;

async function start(edition: Edition = "kro"): Promise<void> {
  app = await App.start({ edition });
  await app.page.clock.install();
  await app.open();
}

afterEach(async () => {
  await app.close();
  expect(app.errors).toEqual([]);
});

/** The last one: the screens beneath have theirs too. */
const button = (name: string) => app.page.getByRole("button", { name, exact: true }).last();
const field = (name: string) => app.page.getByLabel(name, { exact: true }).last();
const heading = (name: string) => app.page.getByRole("heading", { name, exact: true });

/** Waits for the message and until it has gone. */
async function says(text: string): Promise<void> {
  await app.page.getByText(text, { exact: true }).waitFor();
  await app.page.clock.fastForward("00:03");
}

/** What went out last, by SMS or as a picture. */
async function lastSent(): Promise<{ captcha?: string; code?: string }> {
  const sent = await app.control<{ captcha?: string; code?: string }[]>("outbox");
  return sent.at(-1) ?? {};
}

/** Reads the picture and types the SMS code that it brings. */
async function proveMobile(mobile: string): Promise<void> {
  await app.page.getByRole("button", { name: "图形验证码" }).locator("img").waitFor();
  await field("手机号").fill(mobile);
  await field("图文验证码").fill((await lastSent()).captcha ?? "");
  await button("发送验证码").click();
  await says("短信验证码已发送至手机");
  await field("短信验证码").fill((await lastSent()).code ?? "");
}

async function review(status: number): Promise<void> {
  await app.control("approve", { mobile: newMobile, status });
  await button("刷新").click();
}

it("registers an adviser, who enters the app once the enterprise approves", async () => {
  await start();
  await button("注册成为咨询顾问").click();
  await proveMobile(newMobile);
  await field("设置密码").fill(password);
  await field("确认密码").fill(password.toUpperCase());
  await app.page.getByRole("checkbox").last().uncheck();
  await button("注册").click();
  await says("请填写完整信息");
  await app.page.getByRole("checkbox").last().check();
  await button("注册").click();
  await says("两次密码输入不一致");
  await field("确认密码").fill(password);
  await button("注册").click();

  await heading("实名认证").waitFor();
  await button("确定").click();
  await says("请输入真实姓名");
  await field("姓名").fill("沈若溪");
  await field("身份证号").fill("310101199003074512");
  await button("确定").click();

  await heading("等待审核").waitFor();
  await review(99);
  await heading("审核失败").waitFor();

  // The back key leads to the sign-in, and the sign-in back to the review.
  await app.page.goBack();
  await heading("审核失败").waitFor({ state: "detached" });
  await app.signIn(newMobile, password);
  await heading("审核失败").waitFor();
  await review(1);
  await app.page.getByRole("tab", { name: "客户" }).waitFor();
});

it.each<Edition>(["kro", "plexa"])("sets a new password for an adviser who has forgotten the old one (%s)", async (edition) => {
  const confirmEnterprise = async () => edition === "plexa" && button("确定").click();
  await start(edition);
  await confirmEnterprise();
  await button("忘记密码").click();
  await proveMobile(example.adviser.mobile);
  const code = await field("短信验证码").inputValue();
  await field("短信验证码").fill("0");
  await button("下一步").click();
  await says("短信验证码错误或已过期");
  await field("短信验证码").fill(code);
  await button("下一步").click();

  await field("设置密码").fill(password);
  await field("确认密码").fill("secret2");
  await button("完成").click();
  await says("两次密码输入不一致");
  await button("确定").click();
  await field("确认密码").fill(password);
  await button("完成").click();

  await heading("找回密码").waitFor({ state: "detached" });
  await confirmEnterprise();
  await app.signIn(example.adviser.mobile, password);
  await app.page.getByRole("tab", { name: "客户" }).waitFor();
});
