/*
 * Edits a business card in two rounds, first its contents and then its style, and checks after
 * each that the screens behind the editor have changed too. The helpers act on the shared `app`,
 * so the test must assign it before it calls them, and both expect the editor to be open. Nothing
 * counts as saved until 保存 is pressed.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const weChatId = "lin_2027";

async function writeTexts(): Promise<void> {
  await app.button(/^微信号/).click();
  await app.field("输入微信号").fill(weChatId);
  await app.button("完成").click();

  // The form refuses "abc" as an address. Leaving it with 返回 must drop the input, so the editor
  // still shows the former address.
  await app.button(/^邮箱/).click();
  await app.field("输入邮箱").fill("abc");
  await app.button("完成").click();
  await app.page.getByText("请输入正确的邮箱地址").waitFor();
  await app.button("确定").click();
  await app.button("返回").click();
  await app.button("邮箱 linxiaofeng@tavix.example").waitFor();
}

async function changePortrait(): Promise<void> {
  await app.button("头像").click();
  await app.pickFiles("public/icons/icon-192.png", () => app.button("从手机相册选择").click());
  await app.button("完成").click();
}

it("changes the business card on all screens that show it", async () => {
  app = await App.start();
  await app.openScreen("leads.card");
  const companies = app.page.getByText("天维财富管理有限公司");
  // Searches anew at each use, so the same locator serves the editor, the card and the headline
  // screen.
  const portrait = app.page.locator('img[src*="/oss/tavix/avatar/"]').last();

  await app.button("编辑名片").click();
  await changePortrait();
  await portrait.waitFor();
  await writeTexts();
  await app.button("保存").click();
  await app.waitForMessage("保存成功");
  await app.heading("编辑名片").waitFor({ state: "detached" });
  await portrait.waitFor();

  // Proves that the company's name was on the card before the change of style. Without this, the
  // count of 0 below would prove nothing.
  await companies.first().waitFor();
  await app.button("更换样式").click();
  await app.page.getByRole("radio", { name: "极简风格" }).click();
  await app.button("保存").click();
  await app.waitForMessage("更换样式成功");
  await app.heading("更换样式").waitFor({ state: "detached" });
  await expect.poll(() => companies.count()).toBe(0);
  await app.button("展开更多").click();
  await app.page.getByText(weChatId).waitFor();

  await app.openScreen("leads.headline");
  await portrait.waitFor();
  expect(await companies.count()).toBe(0);
});
