/*
 * Takes a new adviser from registration to approval, resets a forgotten password, and checks the
 * form's position above a keyboard. The registration passes through a refusal, a new sign-in and
 * an expired session before the approval, and the order matters, since each step starts on the
 * screen where the last one ended.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import type { Edition } from "@sandbox/settings";
import { App } from "./support/App";
import { phone } from "./support/browser";

const newMobile = "13900139000";
const password = "secret1";

let app: App;

afterEach(() => app.close());

/**
 * Sets the result on the server first, because the press on 刷新 then fetches it. Here 99 leads to
 * the refusal and 1 to the main screen.
 */
async function review(status: number): Promise<void> {
  await app.control("approve", { mobile: newMobile, status });
  await app.button("刷新").click();
}

it("registers an adviser, who can use the app once the enterprise has approved them", async () => {
  app = await App.start();
  await app.open();
  await app.button("注册成为咨询顾问").click();
  await app.verifyMobile(newMobile);
  await app.field("设置密码").fill(password);
  // "SECRET1" differs from "secret1" only in case, and must still be refused.
  await app.field("确认密码").fill(password.toUpperCase());
  await app.page.getByRole("checkbox").last().uncheck();
  await app.button("注册").click();
  // Both the checkbox and the second password are wrong here, so this also fixes which message
  // comes first.
  await app.waitForMessage("请填写完整信息");
  await app.page.getByRole("checkbox").last().check();
  await app.button("注册").click();
  await app.waitForMessage("两次密码输入不一致");
  await app.field("确认密码").fill(password);
  await app.button("注册").click();

  await app.heading("实名认证").waitFor();
  await app.button("确定").click();
  await app.waitForMessage("请输入真实姓名");
  await app.field("姓名").fill("沈若溪");
  await app.field("身份证号").fill("310101199003074512");
  await app.button("确定").click();

  await app.heading("等待审核").waitFor();
  await review(99);
  await app.heading("审核失败").waitFor();

  // The back key opens the sign-in form, and a sign-in shows the result of the review again.
  await app.page.goBack();
  await app.heading("审核失败").waitFor({ state: "detached" });
  await app.signIn(newMobile, password);
  await app.heading("审核失败").waitFor();
  // Lets one request fail as if the session had ended. The replacement is used up by it, so the
  // next sign-in gets real replies.
  await app.control("answer", { name: "passport.advisor.myInfo", times: 1, body: { code: 1001, msg: "未登录" } });
  await app.button("刷新").click();
  await app.page.getByRole("alert").getByText("登录已失效，请重新登录").waitFor();
  await app.signIn(newMobile, password);
  // Waits for the end of the sign-in. After an approval during the sign-in, the app would open without a press on 刷新.
  await app.heading("审核失败").waitFor();
  await review(1);
  await app.waitForMainScreen();
});

it.each<Edition>(["kro", "plexa"])("sets a new password for an adviser who has forgotten the old one (%s)", async (edition) => {
  app = await App.start({ edition });
  await app.open();
  // This edition asks for the enterprise before the sign-in form can be used.
  if (edition === "plexa") await app.confirmEnterprise();
  await app.button("忘记密码").click();
  await app.verifyMobile(example.adviser.mobile);
  // verifyMobile() has left the right code in the field. It is kept here, to be put back after the
  // wrong one.
  const code = await app.field("短信验证码").inputValue();
  await app.field("短信验证码").fill("0");
  await app.button("下一步").click();
  await app.waitForMessage("短信验证码错误或已过期");
  await app.field("短信验证码").fill(code);
  await app.button("下一步").click();

  await app.field("设置密码").fill(password);
  await app.field("确认密码").fill("secret2");
  await app.button("完成").click();
  await app.page.getByRole("alertdialog", { name: "两次密码输入不一致" }).getByRole("button").click();
  // Waits, because the app ignores the second of two quick presses.
  await app.page.clock.fastForward("00:01");
  await app.field("确认密码").fill(password);
  await app.button("完成").click();

  await app.heading("找回密码").waitFor({ state: "detached" });
  await app.signInAndWait(example.adviser.mobile, password);
});

it("keeps space between the focused field and the keyboard", async () => {
  app = await App.start();
  await app.open();
  await app.button("注册成为咨询顾问").click();
  const last = app.field("确认密码");
  await last.click();
  // Makes the page smaller, as the phone's keyboard does.
  await app.page.setViewportSize({ ...phone.viewport, height: 380 });
  // With a height of 380, the field's lower edge must be above 281. Polls, because the page may
  // scroll only after the change of size.
  await expect.poll(() => last.evaluate((field) => innerHeight - field.getBoundingClientRect().bottom)).toBeGreaterThan(99);
});
