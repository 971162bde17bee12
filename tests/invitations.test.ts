import { afterEach, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";
import { phone, sharedBrowser } from "./support/browser";

let app: App;

afterEach(() => app.close());

it("invites an external adviser, who accepts, and opens the partner's figures from the reminder", async () => {
  app = await App.start();
  await app.openScreen("studio.invitations");
  await app.button("分享").click();
  await app.button("微信好友").click();
  const link = await app.page.getByText("cooperateShareOut").innerText();
  await app.button("完成").click();

  const guest = await (await sharedBrowser()).newPage(phone);
  await guest.goto(link);
  await guest.getByRole("heading", { name: "林晓峰诚邀您加入天维财富管理有限公司" }).waitFor();
  const proveMobile = async (mobile: string) => {
    await guest.getByLabel("手机号").fill(mobile);
    await guest.getByLabel("图文验证码").fill((await app.lastSent()).captcha!);
    await guest.getByRole("button", { name: "获取短信验证码" }).click();
    await guest.getByLabel("短信验证码").waitFor();
    await guest.getByLabel("短信验证码").fill((await app.lastSent()).code!);
    await guest.getByRole("button", { name: "接受邀请" }).click();
  };
  await guest.getByLabel("姓名").fill("沈嘉禾");
  await proveMobile(example.colleague.mobile);
  await guest.getByText("该手机号属于本企业的顾问").waitFor();
  await proveMobile("13900000001");
  await guest.getByText("您已成为林晓峰的合作咨询顾问").waitFor();
  await guest.close();

  // Checks the screen that was already open.
  await app.page.getByRole("tab", { name: "合作咨询顾问" }).click();
  await app.button("沈嘉禾").waitFor();

  await app.openScreen("home.message.list");
  await app.button(/合作提醒/).click();
  await app.button(/沈嘉禾/).click();
  await app.heading("合作咨询顾问信息").waitFor();
  await app.button(/^累计签约金额.*0万元/s).waitFor();

  await app.openScreen("studio.invitations");
  await app.page.getByRole("tab", { name: "合作咨询顾问" }).click();
  await app.page.getByText("累计签约金额0万元").waitFor();
  await app.button("周明远").click();
  await app.button(/^累计签约金额.*[1-9]\d*万元/s).click();
  await app.page.getByText("李景行").first().waitFor();
});
