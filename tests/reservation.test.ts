import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/** Waits for an alert with this text, and closes it. */
async function confirmAlert(text: string | RegExp): Promise<void> {
  const alert = app.page.getByRole("alertdialog", { name: text });
  await alert.getByRole("button", { name: "确定" }).click();
  await alert.waitFor({ state: "detached" });
  // Waits, because the app ignores the second of two quick taps in the same place.
  await app.page.clock.fastForward(1000);
}

async function pick(customer: string): Promise<void> {
  await app.field("请输入搜索内容").fill(customer);
  await app.page.keyboard.press("Enter");
  await app.button(new RegExp(`^${customer}`)).click();
}

/** Returns the amount that can still be reserved, as shown on the form. */
async function remaining(): Promise<number> {
  const hint = await app.page
    .getByText(/^剩余可预约 \d/)
    .last()
    .innerText();
  return Number.parseInt(hint.replace(/\D+/, ""), 10);
}

it("reserves a product only for a customer who may buy it", async () => {
  app = await App.start();
  await app.openScreen("service.detail");
  await app.button("立即预约").click();
  const before = await remaining();
  const submit = () => app.button("提交预约").click();
  await submit();
  await confirmAlert("请选择客户");
  await app.button(/^姓名/).click();
  await pick("陈静");
  await confirmAlert(/还未做风险测评/);
  await pick("赵淑芬");
  await confirmAlert(/风险类型与产品允许的风险类型不匹配/);
  await pick("王建国");

  await submit();
  await confirmAlert("请输入预约额度");
  await app.field("预约额度").fill("100");
  await submit();
  await confirmAlert("请选择预购日期");
  await app.button(/^预购日期/).click();

  await app.control("answer", { name: "/advisor/reservation/add.json", times: 1, body: { code: 1, msg: "服务繁忙" } });
  await submit();
  await confirmAlert("确定预约该产品吗?");
  await app.waitForMessage("服务繁忙");
  await submit();
  await confirmAlert("确定预约该产品吗?");
  await app.waitForMessage("预约成功");
  await app.heading("预约处理").waitFor();

  // The back button of the list returns to the product, not to the submitted form.
  await app.button("返回").click();
  await app.button("立即预约").click();
  await expect.poll(remaining).toBe(before - 100);
});
