/*
 * Tests two ways between a chat and other screens: from a notice in a chat to its activity, and
 * from a visitor's page into a new chat. The second test also has the visitor answer, to show that
 * the new chat works in both directions.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

it("opens the activity of a notice in a chat", async () => {
  app = await App.start();
  await app.openScreen("im_conversation_detail");
  await app.heading(example.visitorsChat.title).waitFor();
  await app.page.getByText("查看活动").click();
  await app.heading("活动详情").waitFor();
});

it("starts a chat from a visitor's page", async () => {
  app = await App.start();
  await app.openScreen("leads.track.list.search");
  await app.field("搜索全部联系人").fill("Leo");
  await app.page.keyboard.press("Enter");
  await app.button(/^Leo.*互动次数/).click();
  await app.button("发起聊天").click();
  await app.heading("Leo").waitFor();
  await app.field("消息").fill("您好，看到您在关注养老产品");
  await app.button("发送").click();
  await app.page.getByText("您好，看到您在关注养老产品").waitFor();
  // Waits until the server has the message, so that the visitor's answer comes after it.
  await expect.poll(() => app.receivedBodies("im.message.from")).toHaveLength(1);
  await app.control("chat", { from: "wx900005", to: "im101", texts: ["是的，您说"] });
  await app.page.getByText("是的，您说").waitFor();
});
