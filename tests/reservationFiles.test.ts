/*
 * Uploads files in two places, for a reservation and for an insurance order, and checks what the
 * server has received. Both tests replace one reply with a failure and then carry on in the same
 * form. The insurance test also moves between the app's own screens and web pages shown in a
 * frame, so its steps address either the app or page().
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/**
 * The widths of 192 and 512 pixels let untilDrawn() tell the pictures apart.
 */
const [photo, largePhoto] = ["public/icons/icon-192.png", "public/icons/icon-512.png"];

const choose = (album: string, ...photos: string[]) => app.pickFiles(photos, () => app.button(album).click());

/** Waits for a picture of this width in pixels. */
const untilDrawn = (width: number) =>
  app.page.waitForFunction((expected) => [...document.images].some(({ naturalWidth }) => naturalWidth === expected), width);

/** Replaces the next reply to a call. */
const answer = (name: string, body: object) => app.control("answer", { name, times: 1, body });

it("adds photos with a remark to a reservation after a refused save, and deletes them again", async () => {
  app = await App.start();
  await app.openScreen("studio.appoint.attachment");
  await app.button("添加附件").click();
  await choose("从手机相册选择", photo, largePhoto);
  // Waits for the form, because the list behind it also has pictures.
  await app.heading("添加附件").waitFor();
  // The form shows the large photo reduced to a width of 320.
  await untilDrawn(320);
  await app.button("图片2").click();
  await app.page.getByText("2 / 2").waitFor();
  await app.button("返回").click();
  await app.field("请填写备注").fill("客户已签字");
  await answer("/advisor/reserveAttachment/add.json", { code: 1, msg: "服务繁忙" });
  // The first round gets the replaced reply and the second the real one. Nothing is entered in
  // between, so the form must keep the photos and the remark.
  for (const words of ["服务繁忙", "添加成功"]) {
    await app.heading("添加附件").waitFor();
    await app.button("确定").click();
    await app.page.getByText("确定上传附件吗?").waitFor();
    // This presses the button of the question, not the form's button of the same name.
    await app.button("确定").click();
    await app.waitForMessage(words);
  }

  const added = app.page.getByRole("article").filter({ hasText: "客户已签字" });
  await added.getByRole("button", { name: "图片2" }).click();
  await app.page.getByText("2 / 2").waitFor();
  // The original photo was uploaded, not the smaller one in the form.
  await untilDrawn(512);
  await app.button("返回").click();
  await added.getByRole("button", { name: "更多操作" }).click();
  await app.button("删除附件").click();
  await app.button("确定").click();
  await app.waitForMessage("删除成功");
  await added.waitFor({ state: "detached" });
});

it("orders an insurance, uploads a file for its underwriting, and shares the policy's report", async () => {
  app = await App.start();
  const { no } = example.acceptedInsurance;
  await app.openScreen("studio.appoint");
  const card = app.page.getByRole("article").filter({ hasText: no });
  await card.getByRole("button", { name: "完善预约信息" }).click();
  // Takes the last frame in the document, in case an earlier page is still there.
  const page = () => app.page.frameLocator("iframe[title=网页内容]").last();
  await page().getByLabel("被保人姓名").fill("冯小宝");
  await page().getByRole("button", { name: "提交订单" }).click();
  await page().getByText("被保人 冯小宝").waitFor();

  await page().getByRole("button", { name: "上传核保资料" }).click();
  await app.button("身份证及银行卡").click();
  // The status reports success, but the data lack the file's address, and the app must treat that
  // as a failure.
  await answer("/api/v1/client/insurance/file/upload", { statusCode: 0, data: {} });
  await app.button("添加图片").click();
  await choose("从照片库选择", photo);
  await app.waitForMessage("上传图片失败");
  await app.button("保存").click();
  await app.waitForMessage("保存成功");
  const [saved] = await app.receivedBodies("/api/v1/client/insurance/file/save");
  // The saved entry must hold a full address under /oss/, which shows that the photo was uploaded
  // after all.
  expect(saved).toMatch(/"fileAddress":"http[^"]*\/oss\//);

  await card.getByText("冯小宝").waitFor();
  // The order is complete, so the card must no longer offer to complete it.
  expect(await card.getByRole("button", { name: "完善预约信息" }).count()).toBe(0);

  // The order must be signed before the list of policies is opened, where the test looks for its
  // number.
  await app.control("sign", { no });
  await app.openScreen("studio.policy.query");
  await page().getByText(no).click();
  await app.heading("保单详情").waitFor();
  await app.button("分享").click();
  await app.button("微信好友").click();
  await app.page.getByText("Hi冯一舟, 您的保单报告已生成0901, 请点击查看详情").waitFor();
  const link = await app.page.getByText(/\/net\/verify\?/).innerText();
  // Fetches the link outside the browser, without the app's session, as the receiver of the
  // message would.
  expect(await (await fetch(link)).text()).toContain("冯小宝");
  await app.button("取消").click();

  await app.button("返回").click();
  await app.heading("我的保单").waitFor();
  // The button belongs to the policy's page and must disappear with it.
  await app.button("分享").waitFor({ state: "detached" });
});
