import type { App } from "./App";

/** Fills in the name and the required fields of the open form for a customer, and saves it. */
export async function fillNewCustomer(app: App, name: string): Promise<void> {
  await app.field("手机号码").fill("13912345678");
  await app.button(/^客户来源/).click();
  await app.button("老客户推荐").click();
  await app.button("显示更多").click();
  await app.field("姓名").fill(name);
  await app.button("完成").click();
}
