/*
 * Takes one bank card through its life: adding, changing and deleting. The cards listed at the
 * start are the yardstick, as the list must end as it began.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("adds a bank card at the top of the list, changes it and deletes it", async () => {
  app = await App.start();
  await app.openScreen("investor.bank.list");
  // Matches numbers shown in groups, such as `6210 0000 10`: 62, then at least eight digits or
  // spaces.
  const cards = () => app.page.getByText(/^62[\d ]{8,}$/).allInnerTexts();
  await app.button(/^松江商业银行 编辑/).waitFor();
  const before = await cards();

  await app.button("添加银行卡").click();
  await app.field("银行卡号").fill("621000001");
  // The number above has nine digits, one too few. Its message appears once another field is
  // filled.
  await app.field("身份证号").fill("310101197003070018");
  await app.waitForMessage("银行卡格式不对，请输入10到30位数字");
  await app.field("银行卡号").fill("6210000010");
  await app.field("手机号").click();
  await app.page.getByText("海岸银行").last().waitFor();
  // Only the next request gets this error, so the second press on save succeeds with the form
  // still filled in.
  await app.control("answer", { name: "webapi.advisor.addbankcard", times: 1, body: { code: 1, msg: "服务繁忙" } });
  await app.button("保存").click();
  await app.waitForMessage("服务繁忙");
  await app.button("保存").click();
  await app.heading("添加银行卡").waitFor({ state: "detached" });
  await expect.poll(cards).toEqual(["6210 0000 10", ...before]);

  await app.button(/6210 0000 10/).click();
  await app.field("银行卡号").fill("6220000010");
  await app.button("保存").click();
  await app.heading("修改银行卡").waitFor({ state: "detached" });
  await expect.poll(cards).toEqual(["6220 0000 10", ...before]);

  await app.button(/6220 0000 10/).click();
  await app.button("删除").click();
  await app.button("确定").click();
  await app.heading("修改银行卡").waitFor({ state: "detached" });
  await expect.poll(cards).toEqual(before);
});
