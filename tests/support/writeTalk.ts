import type { App } from "./App";

/** Opens the list of talks and fills in the form for a new one, without saving it. */
export async function writeTalk(app: App): Promise<void> {
  await app.openScreen("tracking.list");
  await app.button("添加沟通记录").click();
  await app.field("沟通内容").fill("下周三到访");
  await app.button(/^客户/).click();
  await app.field("请输入搜索内容").fill("建国");
  await app.page.keyboard.press("Enter");
  await app.button(/^王建国/).click();
  await app.heading("选择客户").waitFor({ state: "detached" });
}
