import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("shows a visitor's tags in the order of their categories, including one that is saved after its page was closed", async () => {
  app = await App.start();
  const given = () => app.page.getByRole("list", { name: "个人标签" }).getByRole("listitem").allInnerTexts();
  const pressed = () => app.page.getByRole("button", { pressed: true }).allInnerTexts();
  const tags = ["稳健理财", "权益基金", "有孩子"];
  const withdrawn = "早报读者问卷";

  await app.openScreen("leads.track.detail");
  await app.button("添加标签").click();
  await app.control("answer", { name: "/api/v1/investor/tag/bind", times: 1, delay: 1000 });
  await app.button("权益基金").click();
  await app.button("返回").click();
  await expect.poll(given).toEqual([...tags, withdrawn]);

  await app.openScreen("leads.track.detail");
  await expect.poll(given).toEqual([...tags, withdrawn]);
  await app.button("添加标签").click();
  await expect.poll(pressed).toEqual(tags);
});

it("shows why a chat can't be started with a visitor who has no chat account", async () => {
  app = await App.start();
  await app.openScreen("leads.track.list.search");
  await app.field("搜索全部联系人").fill("装修");
  await app.page.keyboard.press("Enter");
  await app.button(/^A00 装修老李.*互动次数/).click();
  await app.button("发起聊天").click();
  await app.waitForMessage("对方信息为空");
  expect(await app.heading("访客分析").isVisible()).toBe(true);
});
