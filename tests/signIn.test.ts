import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

const { mobile } = example.adviser;

let app: App;

afterEach(async () => {
  await app.close();
  expect(app.errors).toEqual([]);
});

const button = (name: string) => app.page.getByRole("button", { name, exact: true });
const field = (name: string) => app.page.getByLabel(name, { exact: true });
const heading = (name: string) => app.page.getByRole("heading", { name, exact: true });
const says = (text: string) => app.page.getByText(text, { exact: true }).waitFor();
const isInside = () => app.page.getByRole("tab", { name: "客户" }).waitFor();

async function lastSent(): Promise<{ captcha?: string; code?: string }> {
  const sent = await app.control<{ captcha?: string; code?: string }[]>("outbox");
  return sent.at(-1) ?? {};
}

it("wants a picture read after three wrong passwords, and another one after a wrong answer", async () => {
  app = await App.start();
  await app.open();
  for (const password of ["wrong1", "wrong2"]) {
    await app.signIn(mobile, password);
    await says("手机号或密码错误");
    expect(await field("图文验证码").count()).toBe(0);
  }
  await app.signIn(mobile, "wrong3");
  const picture = app.page.getByRole("button", { name: "图形验证码" }).locator("img");
  const first = await picture.getAttribute("src");

  await field("图文验证码").fill("0");
  await app.signIn();
  await says("图文验证码错误或已过期");
  await expect.poll(() => picture.getAttribute("src")).not.toBe(first);
  await field("图文验证码").fill((await lastSent()).captcha!);
  await app.signIn();
  await isInside();
});

it("signs in by a code that an SMS brings", async () => {
  app = await App.start();
  await app.open();
  await button("手机验证码登录").click();
  await app.page.getByRole("button", { name: "图形验证码" }).locator("img").waitFor();
  await field("手机号").fill(mobile);
  await field("图文验证码").fill((await lastSent()).captcha!);
  await button("发送验证码").click();
  await says("短信验证码已发送至手机");
  await field("短信验证码").fill((await lastSent()).code!);
  await app.page.getByRole("checkbox", { name: "已阅读并同意" }).check();
  await button("登录").click();
  await isInside();
});

it("asks for the consent to the terms once, but for the tick every time", async () => {
  app = await App.start();
  await app.open();
  // Whatever is done first, the consent is given before.
  await field("手机号").fill(mobile);
  await app.open();
  await app.page.waitForFunction(() => document.body.innerText.includes("注册成为咨询顾问"));
  expect(await app.page.getByRole("dialog").count()).toBe(0);

  await field("手机号").fill(mobile);
  await field("密码").fill(example.password);
  await button("登录").click();
  await app.page.waitForLoadState("networkidle");
  const requests = await app.control<{ name: string }[]>("requests");
  expect(requests.map(({ name }) => name)).not.toContain("/advisor/login.json");
});

it("in the Plexa edition leads from an enterprise's short code into the app, and remembers the enterprise", async () => {
  app = await App.start({ edition: "plexa" });
  await app.open();
  await heading("天维财富").waitFor();
  await button("更换企业").click();
  await field("企业简码").fill("nobody");
  await field("企业简码").press("Enter");
  await says("暂无搜索结果");
  await field("企业简码").fill("tavix2");
  await field("企业简码").press("Enter");
  await button("天维家族办公室 TAVIX2").click();
  await heading("天维家族办公室").waitFor();
  await button("确定").click();
  await heading("天维家族办公室（杭州）有限公司").waitFor();
  await app.signIn();
  await isInside();

  await app.control("push", { event: "DidOtherDeviceLogin", message: {} });
  await heading("天维家族办公室").waitFor();
  await button("更换企业").click();
  await heading("登录过的企业").waitFor();
  await button("天维家族办公室 TAVIX2").waitFor();
});

it("goes on with the edition's own enterprise only once its addresses are known", async () => {
  app = await App.start({ edition: "plexa" });
  await app.control("answer", { name: "kro.enterprise.selectentinfobyshortcode", times: 2, body: { code: 1, msg: "服务繁忙" } });
  await app.open();
  await says("服务繁忙");
  await app.page.getByText("服务繁忙").waitFor({ state: "hidden" });
  await button("确定").click();
  await says("服务繁忙");
  await app.page.getByText("服务繁忙").waitFor({ state: "hidden" });
  expect(await field("手机号").count()).toBe(0);
  await button("确定").click();
  await app.signIn();
  await isInside();
});
