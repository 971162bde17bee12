import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";
import { untilGone } from "./support/browser";

const { mobile } = example.adviser;

let app: App;

afterEach(() => app.close());

it("requires a picture captcha after three wrong passwords, and a new one after a wrong answer", async () => {
  app = await App.start();
  await app.open();
  for (const password of ["wrong1", "wrong2"]) {
    await app.signIn(mobile, password);
    await app.waitForMessage("手机号或密码错误");
    expect(await app.field("图文验证码").count()).toBe(0);
  }
  await app.signIn(mobile, "wrong3");
  const picture = app.button(/^图文验证码/).locator("img");
  const first = await picture.getAttribute("src");

  await app.page.locator(":focus[aria-label=图文验证码]").waitFor();
  await app.field("图文验证码").fill("0");
  await app.signIn();
  await app.waitForMessage("图文验证码错误或已过期");
  await expect.poll(() => picture.getAttribute("src")).not.toBe(first);
  await app.field("图文验证码").fill((await app.lastSent()).captcha!);
  await app.signIn();
  await app.waitForMainScreen();
});

it("signs in with an SMS code", async () => {
  app = await App.start();
  await app.open();
  await app.button("手机验证码登录").click();
  await app.verifyMobile(mobile);
  await app.page.getByRole("checkbox", { name: "已阅读并同意" }).check();
  await app.button("登录").click();
  await app.waitForMainScreen();
});

it("signs in the adviser in all tabs of the browser", async () => {
  app = await App.start();
  await app.open();
  const opening = app.page.waitForEvent("popup");
  await app.page.evaluate(() => void open(location.href));
  const otherTab = await opening;
  await otherTab.getByRole("button", { name: "登录", exact: true }).waitFor();
  await app.signIn();
  await app.waitForMainScreen();
  await otherTab.getByRole("tab", { name: "首页", selected: true }).waitFor();
});

it("says on the sign-in form that the adviser has signed in on another phone", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.waitForMainScreen();
  await app.control("push", { event: "DidOtherDeviceLogin", message: {} });
  await app.page.getByRole("alert").getByText("您的账号已在其他设备登录").waitFor();
  await app.signIn();
  await app.waitForMainScreen();
});

it("asks for the consent to the terms once, but requires the checkbox at every sign-in", async () => {
  app = await App.start();
  await app.open();
  // `App` accepts the terms before the first action on the page.
  await app.field("手机号").fill(mobile);
  await app.open();
  await app.button("注册成为咨询顾问").waitFor();
  expect(await app.page.getByRole("dialog").count()).toBe(0);

  await app.field("手机号").fill(mobile);
  await app.field("密码").fill(example.password);
  await app.button("登录").click();
  await app.page.waitForLoadState("networkidle");
  const requests = await app.control<{ name: string }[]>("requests");
  expect(requests.map(({ name }) => name)).not.toContain("/advisor/login.json");
});

it("finds an enterprise by its short code in the Plexa edition, and remembers it", async () => {
  app = await App.start({ edition: "plexa" });
  await app.open();
  await app.heading("天维财富").waitFor();
  await app.button("更换企业").click();
  await app.field("企业简码").fill("nobody");
  await app.field("企业简码").press("Enter");
  await app.page.getByText("暂无搜索结果").waitFor();
  await app.field("企业简码").fill("tavix2");
  await app.field("企业简码").press("Enter");
  await app.button("天维家族办公室 TAVIX2").click();
  await app.heading("天维家族办公室").waitFor();
  await app.confirmEnterprise();
  await app.heading("天维家族办公室（杭州）有限公司").waitFor();
  await app.signIn();
  await app.waitForMainScreen();

  await app.control("push", { event: "DidOtherDeviceLogin", message: {} });
  await app.heading("天维家族办公室").waitFor();
  await app.button("更换企业").click();
  await app.heading("登录过的企业").waitFor();
  await app.button("天维家族办公室 TAVIX2").waitFor();
});

it("opens the sign-in form of the default enterprise only once its addresses are loaded", async () => {
  app = await App.start({ edition: "plexa" });
  await app.control("answer", { name: "kro.enterprise.selectentinfobyshortcode", times: 2, body: { code: 1, msg: "服务繁忙" } });
  await app.open();
  await app.waitForMessage("服务繁忙");
  await app.confirmEnterprise();
  await app.waitForMessage("服务繁忙");
  expect(await app.field("手机号").count()).toBe(0);
  await app.signInAndWait();
});

it("cancels the sign-in when the adviser goes back to the choice of the enterprise", async () => {
  app = await App.start({ edition: "plexa" });
  await app.open();
  await app.confirmEnterprise();
  const sent = new Promise<void>((resolve) => {
    void app.page.route(/login\.json/, async (route) => {
      await untilGone(app.button("返回"));
      await route.continue();
      resolve();
    });
  });
  await app.signIn();
  await app.button("返回").click();
  await sent;
  await app.page.waitForLoadState("networkidle");
  await app.open();
  await app.heading("天维财富").waitFor();
});
