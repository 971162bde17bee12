import type { Route } from "playwright-core";
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { writeTalk } from "./support/writeTalk";

let app: App;

afterEach(() => app.close());

/** Handles the requests of one call. The others reach the sandbox. */
const interceptCall = (name: string, handle: (route: Route) => Promise<void>) =>
  app.page.route(/\/(http|kro|csc)/, (route) => (route.request().postData()?.includes(name) ? handle(route) : route.continue()));

async function save(): Promise<void> {
  await app.button("保存").click();
  await app.button("确定").click();
}

it("lists a talk although the reply to its save was lost, so that nobody enters it twice", async () => {
  app = await App.start();
  await writeTalk(app);
  await interceptCall("addCommunication", async (route) => {
    await route.fetch();
    await route.abort();
  });
  await save();
  await app.waitForMessage("未收到结果，可能已提交成功，请先查看再重试");
  await app.button("返回").click();
  await app.heading("添加沟通记录").waitFor({ state: "detached" });
  const latest = app.page.getByRole("article").first();
  await expect.poll(() => latest.innerText()).toMatch(/下周三到访\s+客户 王建国$/);
});

it("shows that a talk was refused after its form was closed", async () => {
  app = await App.start();
  await writeTalk(app);
  let refuse = () => {};
  const left = new Promise<void>((resolve) => (refuse = resolve));
  await interceptCall("addCommunication", async (route) => {
    await left;
    await route.fulfill({ json: { code: 1, msg: "服务繁忙" } });
  });
  await save();
  await app.button("返回").click();
  await app.heading("添加沟通记录").waitFor({ state: "detached" });
  refuse();
  await app.waitForMessage("服务繁忙");
});

it("changes the business card on a phone whose storage is full", async () => {
  app = await App.start();
  await app.openScreen("leads.card");
  await app.button("编辑名片").click();
  await app.button(/^微信号/).click();
  await app.field("输入微信号").fill("lin_xiaofeng_2027");
  await app.button("完成").click();
  await app.page.evaluate(() => {
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        for (let count = 0; ; count += 1) localStorage.setItem(`${size} ${count}`, "x".repeat(size));
      } catch {
        // There is no room for another text of this size, but perhaps for smaller ones.
      }
    }
  });
  await app.button("保存").click();
  await app.waitForMessage("保存成功");
  await app.heading("编辑名片").waitFor({ state: "detached" });
  await app.button("更换样式").click();
  await app.page.getByRole("radio", { name: "极简风格" }).click();
  await app.button("保存").click();
  await app.waitForMessage("更换样式成功");
  await app.heading("更换样式").waitFor({ state: "detached" });
  await app.button("展开更多").click();
  await app.page.getByText("lin_xiaofeng_2027").waitFor();
});
