import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("shows matches by kind and all matches of one kind, and returns to the same scroll position", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.button(/^找素材/).click();
  const field = app.field("请输入搜索内容");
  await field.fill("家");
  await field.press("Enter");
  for (const kind of ["服务", "客户", "活动", "资讯", "直播", "财商Club", "课程"]) await app.heading(kind).waitFor();
  await app.button(/^罗家豪/).click();
  await app.heading("客户信息").waitFor();
  await app.page.goBack();
  await app.heading("客户信息").waitFor({ state: "detached" });

  const all = app.page.getByRole("button", { name: /^查看全部 \d+ 条结果$/ }).last();
  await all.scrollIntoViewIfNeeded();
  const place = await all.boundingBox();
  await all.click();
  const last = app.button("全职太太做主的家庭：话术卡片");
  await last.click();
  await app.page.goBack();
  await last.waitFor();
  await app.button("返回").click();
  await app.button("返回").waitFor({ state: "detached" });
  expect([await field.inputValue(), await all.boundingBox()]).toEqual(["家", place]);

  await app.button("取消").click();
  await app.waitForMainScreen();
});
