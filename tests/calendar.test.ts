/*
 * Takes one reminder through its life in the calendar: the form is filled in, refused once by the
 * server, saved at the second press, looked up on its day and then deleted. The test assigns the
 * shared `app`, and the hook closes it after the test.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("keeps the form after a refused save, shows the reminder on its day, and deletes it", async () => {
  app = await App.start();
  await app.openScreen("calendar.list");
  await app.button("新建提醒").click();
  await app.button(/^提醒类型/).click();
  await app.button("投资意向").click();
  await app.button(/^客户姓名/).click();
  await app.field("请输入搜索内容").fill("建国");
  await app.page.keyboard.press("Enter");
  await app.button(/^王建国/).click();
  await app.heading("选择客户").waitFor({ state: "detached" });
  await app.button(/^提醒时间/).click();
  const year = new Date().getFullYear() + 1;
  await app.page.getByText(`${year}年`, { exact: true }).last().tap();
  await app.button(new RegExp(`^提醒时间 ${year}`)).waitFor();
  await app.field("内容").fill("送来年的资产报告");

  // Refuses one request only. The second press on 完成 comes without any new input, so it can
  // succeed only if the form kept its values.
  await app.control("answer", { name: "calendar/add.json", times: 1, body: { code: 1, msg: "服务繁忙" } });
  await app.button("完成").click();
  await app.waitForMessage("服务繁忙");
  await app.button("完成").click();

  await app.button(new RegExp(`^${year}年.*回到今天$`)).waitFor();
  const reminder = app.button(/送来年的资产报告 投资意向$/);
  await reminder.click();
  await app.button("编辑").waitFor();
  await app.button("返回").click();

  await app.button("批量删除提醒").click();
  await app.page.getByRole("checkbox", { name: /送来年的资产报告/ }).click();
  await app.button("删除").click();
  await app.page.getByText("当日无待办事项").waitFor();
  // A locator searches anew at each use, so this counts the buttons that are left after the
  // deletion.
  expect(await reminder.count()).toBe(0);
});
