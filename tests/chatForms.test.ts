/*
 * Fills in two forms of the chat and checks what was stored, not just the message of success: one
 * test opens the form again, the other downloads the pictures that the report refers to. Each test
 * starts its own app, which the hook closes.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/**
 * Pictures of different colours differ in their bytes, so they can be told apart after the upload
 * although their names are equal.
 */
const square = (colour: string) =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"><rect width="8" height="8" fill="${colour}"/></svg>`);

it("saves a WeChat id, and shows it when the form opens again", async () => {
  app = await App.start();
  await app.openScreen("im_set_wechat");
  await app.field("微信号").fill("lin_xiaofeng");
  await app.button("完成").click();
  await app.waitForMessage("设置微信号成功");
  await app.openScreen("im_set_wechat");
  // The name has 12 characters. The counter shows that the stored value has arrived, which
  // `inputValue` wouldn't wait for.
  await app.page.getByText("12/100").waitFor();
  expect(await app.field("微信号").inputValue()).toBe("lin_xiaofeng");
});

it("submits a report with two pictures of the same name", async () => {
  app = await App.start();
  await app.openScreen("im_report");
  await app.field("反馈内容").fill("对方多次辱骂");
  await app.button("添加图片").click();
  const pictures = ["red", "green"].map((colour) => ({ name: "image.jpg", mimeType: "image/svg+xml", buffer: square(colour) }));
  await app.pickFiles(pictures, () => app.button("从手机相册选择").click());
  await app.button("图片2").waitFor();
  await app.button("提交").click();
  await app.waitForMessage("举报已提交，我们会尽快处理");
  const [report = ""] = await app.receivedBodies("/advisor/inform.json");
  const { param } = JSON.parse(new URLSearchParams(report).get("data")!) as { param: { filePath: string[] } };
  const stored = await Promise.all(param.filePath.map(async (address) => (await fetch(address)).text()));
  // If the second picture had replaced the first, both addresses would return the same text, and
  // the set would have a size of 1.
  expect(new Set(stored).size).toBe(2);
});
