/*
 * Drives the app in a browser through the life of an activity: saving it to calendars, signing
 * customers up and sharing its poster. Each test starts its own app, which the hook after it
 * closes, and begins on the activity's detail screen or moves on from there. The expected name and
 * start time come from the sandbox's example data instead of being written out here.
 */
import { afterEach, expect, it } from "vitest";
import { dayText } from "@/common/displayText";
import { dayTitle } from "@/components/Agenda/days";
import { Platform } from "@sandbox/platform/Platform";
import { example } from "@sandbox/seed/examples";
import { addressInCode } from "./support/addressInCode";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/**
 * Creates a platform in the test's own process just to read the example activity. The `!` holds as
 * long as the examples name an existing activity.
 */
const { name, start } = new Platform().state.activities.find(({ no }) => no === example.activityNo)!;

/** Picks a customer on the form for an activity. */
async function pick(customer: string): Promise<void> {
  await app.button(/^客户/).click();
  await app.field("请输入搜索内容").fill(customer);
  await app.page.keyboard.press("Enter");
  await app.button(new RegExp(`^${customer}`)).click();
  // Waits until the picker is gone, so that the next step finds its fields and buttons on the
  // form.
  await app.heading("选择客户").waitFor({ state: "detached" });
}

it("adds an activity to the calendars of the platform and of the phone", async () => {
  app = await App.start();
  await app.openScreen("discovery.activity.detail");
  await app.button("添加日历").click();
  // Starts to wait before the press that causes the download, because an event that fires earlier
  // would be missed.
  const onPhone = app.page.waitForEvent("download");
  await app.button("确定").click();
  expect((await onPhone).suggestedFilename()).toMatch(/\.ics$/);
  await app.waitForMessage("添加成功");

  await app.openScreen("calendar.list");
  await app.button("月历").click();
  await app.button(`${dayTitle(dayText(start))}，有提醒`).click();
  // The `s` flag lets `.*` also match line breaks between the name and the reminder's label.
  await app.button(new RegExp(`${name}.*市场活动提醒$`, "s")).click();
  await app.heading("活动详情").waitFor();
});

it("signs up two customers, keeps the form if a customer is already signed up, and edits a sign-up", async () => {
  app = await App.start();
  await app.openScreen("discovery.activity.detail");
  await app.button("立即报名").click();
  await pick(example.customer.name);
  await app.field("姓名").fill("钱太太");
  await app.field("参与人数").fill("2");
  await app.button("报名").click();
  await app.waitForMessage("该客户已报名");
  await pick("钱文彬");
  // The form must survive the refusal and the choice of another customer, so the name typed before
  // is still there.
  expect(await app.field("姓名").inputValue()).toBe("钱太太");
  await app.button("报名").click();
  await app.waitForMessage("报名成功");

  await app.button("立即报名").click();
  await pick("孙子涵");
  await app.button("报名").click();
  await app.waitForMessage("报名成功");

  await app.button("查看报名").click();
  const count = app.page.getByText(/^我的客户已报名\d+人$/);
  // Keeps the text with the unfiltered number, which must change once the filter for new customers
  // applies.
  const all = await count.innerText();
  await app.button("客户分类").click();
  await app.page.getByRole("menuitemradio", { name: "新客户" }).click();
  await expect.poll(() => count.innerText()).not.toBe(all);
  await app.page.getByRole("button", { name: "查看报名信息" }).first().click();
  await app.button("编辑").click();
  // One more than the limit of 1000, so the form stays open with a message and takes the valid 3
  // afterwards.
  await app.field("参会人数").fill("1001");
  await app.button("保存").click();
  await app.waitForMessage("参会人数最多1000人");
  await app.field("参会人数").fill("3");
  await app.button("保存").click();
  await app.waitForMessage("修改成功");
  await app.page.getByText("3", { exact: true }).last().waitFor();
  await app.button("编辑").waitFor();
});

it("shares a poster whose code opens the activity, and lists the visitor", async () => {
  app = await App.start();
  await app.openScreen("discovery.activity.detail");
  await app.button("分享获客").click();
  await app.button("生成海报").click();
  // `attached` is enough here: the code's picture must be in the document, but needn't be visible.
  await app.page.getByAltText("二维码").last().waitFor({ state: "attached" });
  await app.button("分享海报").click();
  await app.button("微信好友").click();
  await app.page.getByRole("dialog", { name: "分享到微信好友" }).getByRole("button", { name: "完成" }).click();

  // Plays the visitor who scans the code. `reply.url` is the address after any redirects, and its
  // `parentId` must equal that of the one recorded share.
  const reply = await fetch((await addressInCode(app, "二维码"))!);
  expect(await reply.text()).toContain(`<h1>${name}</h1>`);
  await expect.poll(() => app.recordedShares()).toEqual([new URL(reply.url).searchParams.get("parentId")]);

  await app.openScreen("leads.track.increase");
  // The latest visitor comes first.
  const origin = app.page.getByText(/^来源: /).first();
  expect(await origin.innerText()).toBe(`来源: 林晓峰 转发活动 ${name}`);
});
