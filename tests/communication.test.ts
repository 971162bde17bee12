/*
 * Saves a talk with a customer and one with a visitor, and looks for each at the top of the
 * timelines. Both tests have the first try refused and press 保存 again without new input, so the
 * form must have kept its contents. The first test also delays a reply beyond the app's limit, to
 * check that the app finds out the result instead of saving twice.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { writeTalk } from "./support/writeTalk";

let app: App;

afterEach(() => app.close());

it("saves a talk with a customer, and shows it first in the timeline", async () => {
  app = await App.start();
  await writeTalk(app);

  await app.control("answer", { name: "csc.advisor.addCommunication", times: 1, body: { code: 1, msg: "服务繁忙" } });
  const save = async () => {
    await app.button("保存").click();
    await app.button("确定").click();
  };
  await save();
  await app.waitForMessage("服务繁忙");

  // The server saves the talk, but its reply takes longer than the usual limit.
  await app.page.route(/csc/, async (route) => {
    // Other requests to the same address go through, among them those by which the app can look
    // for the result.
    if (!route.request().postData()?.includes("addCommunication")) return route.continue();
    // The talk is stored once this returns. Only then does the clock jump by 16 seconds, so the
    // app gives up waiting for a save that has succeeded.
    const response = await route.fetch();
    await app.page.clock.fastForward("00:16");
    await app.page.getByText("网络较慢，正在确认结果").waitFor();
    return route.fulfill({ response });
  });
  await save();
  await app.heading("添加沟通记录").waitFor({ state: "detached" });
  const latest = app.page.getByRole("article").first();
  await expect.poll(() => latest.innerText()).toMatch(/下周三到访\s+客户 王建国$/);
  // One request was refused and one was answered late. A third would mean that the app had sent
  // the talk again.
  expect(await app.receivedBodies("csc.advisor.addCommunication")).toHaveLength(2);
});

it("saves a talk with a visitor, and shows it first on the pages of the visitor and the clue", async () => {
  app = await App.start();
  await app.openScreen("leads.track.detail");
  await app.button("添加沟通").click();
  await app.field("沟通内容").fill("下周三到访");
  await app.control("answer", { name: "/api/v1/investor/tracking", times: 1, body: { success: false, msg: "服务繁忙" } });
  const save = async () => {
    await app.button("保存").click();
    await app.button("确定").click();
  };
  await save();
  await app.waitForMessage("服务繁忙");
  await save();
  await app.heading("添加沟通").waitFor({ state: "detached" });
  await app.page.getByRole("tab", { name: "跟进" }).click();
  // Reads the newest entry of the open tab, on whichever screen is in front. Closed tabs are left
  // out, as they can contain entries too.
  const latest = () => app.page.locator("[role=tabpanel]:not([inert])").last().getByRole("article").first().innerText();
  await expect.poll(latest).toMatch(/跟进内容：下周三到访$/);

  await app.openScreen("leads.marketing.clue.detail@unconverted");
  await app.page.getByRole("tab", { name: "沟通记录" }).click();
  await expect.poll(latest).toMatch(/下周三到访$/);
});
