/*
 * Tests the sandbox's own chat page, on which one writes as a customer, instead of the app. The
 * page asks the server for news at intervals, so the test moves the page's clock forward by a
 * second whenever it expects an update. The draft in the field has to survive failed requests and
 * a visit to another customer's page.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const { sender: customer } = example.visitorsChat;
const adviser = `im${example.adviser.id}`;

it("reads and writes messages as a customer on the sandbox's chat page", async () => {
  app = await App.start();
  const { page } = app;
  await page.goto(`${app.address}/sandbox/chat`);
  const field = app.field("消息");
  await page.getByRole("link", { name: "林晓峰" }).waitFor();
  // If the page inserted this as HTML, the image would fail to load and change the title. The
  // check of the title below would notice that.
  const text = `</script><img src=x onerror="document.title='taken'"> [微笑] https://a.example/<b>`;
  await field.fill(text);
  await field.press("Enter");
  await page.getByText("</script><img").waitFor();
  expect(await field.inputValue()).toBe("");
  expect(await page.title()).toBe("客户与专家的会话");

  await field.fill("还没写完");
  // Makes the requests for news fail until the route is removed, without touching the draft.
  await page.route("**/sandbox/chats", (route) => route.fulfill({ status: 500, json: { success: false } }));
  await page.clock.runFor(1000);
  await page.getByText("连接中断，正在重试").waitFor();
  expect(await field.inputValue()).toBe("还没写完");
  await page.unroute("**/sandbox/chats");

  // New messages appear without a reload, in the open chat and in the others.
  await app.control("chat", { from: adviser, to: customer, texts: ["收到，[OK]"] });
  await app.control("chat", { from: "im105", to: customer, texts: ["您好"] });
  await page.clock.runFor(1000);
  await page.getByText("收到，").waitFor();
  // The 1 counts the message in the chat that isn't open.
  await page.getByRole("link", { name: "郑鹏飞 1" }).waitFor();
  await page.getByRole("combobox").selectOption({ label: "沈文娟" });
  await page.getByRole("link", { name: "资产配置沙龙筹备（4）" }).waitFor();
  // The other customer starts with an empty field. Going back must bring back both the first chat
  // and its draft.
  expect(await field.inputValue()).toBe("");
  await page.goBack();
  await page.getByText("收到，").waitFor();
  expect(await field.inputValue()).toBe("还没写完");
});
