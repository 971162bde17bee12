import { expect, it } from "vitest";
import { expectSameWhenReopened, goOnline, hold, lose, message, openScreen, press, visibleText } from "./app";

const likes = () => Number(/(\d+)人/.exec(visibleText())![1]);

it("shows a like at once, and not on an item that has been opened since", async () => {
  await openScreen("education.topic.detail");
  await press(/^第一讲/);
  const before = likes();
  const arrive = hold("investorEducationDetail");
  await press(/^点赞/);
  expect(likes()).toBe(before + 1);
  await arrive();

  const save = hold("investorEducationCancelFavor");
  await press(/赞/);
  await press("下一个");
  hold("investorEducationDetail");
  const shown = likes();
  await save();
  expect(likes()).toBe(shown);
});

it("shows a like whose reply was lost, so that the adviser doesn't take it back by pressing again", async () => {
  await openScreen("education.media.detail");
  const before = likes();
  lose("investorEducationFavor");
  lose("investorEducationDetail");
  await press(/^点赞/);
  expect(likes()).toBe(before);
  await goOnline();
  expect(likes()).toBe(before + 1);
  await expectSameWhenReopened();
});

it("stays with an item while the next one can't be loaded", async () => {
  await openScreen("education.topic.detail");
  await press(/^第一讲/);
  lose("investorEducationDetail");
  await press("下一个");
  expect([visibleText(), message()]).toEqual([expect.stringMatching(/^第一讲/), "网络连接失败，请检查网络后重试"]);
  await goOnline();
  expect(visibleText()).toMatch(/^第一讲/);
  await press("下一个");
  expect(visibleText()).toMatch(/^第二讲/);
});

it("shows the attachments and categories of live shows once the network is back", async () => {
  lose("liveShowDetailAttachment");
  await openScreen("live.show.detail");
  expect(visibleText()).not.toContain("产品说明书.pdf");
  await goOnline();
  await expectSameWhenReopened();
  expect(visibleText()).toContain("产品说明书.pdf");

  lose("liveShowCategories");
  await openScreen("live.show.list");
  expect(visibleText()).toContain("家族信托答疑专场");
  await goOnline();
  await expectSameWhenReopened();
  expect(visibleText()).toContain("财富配置");
});

it("shows the product that was chosen for a short video, also if no reply has come", async () => {
  await openScreen("short.video.detail");
  await press("添加产品");
  await press("证券私募");
  await press("云帆价值成长");
  lose("courseAddProduct");
  await press("完成");
  expect(message()).toContain("请先查看再重试");
  await press("取消");
  expect(visibleText()).toContain("云帆价值成长");
  await expectSameWhenReopened();
});

it("begins the next choice for a short video with the product that was just added", async () => {
  await openScreen("short.video.detail");
  await press("添加产品");
  await press("证券私募");
  await press("云帆价值成长");
  const arrive = hold("getShortVideoDetail");
  await press("完成");
  await press("添加产品");
  await arrive();
  await press("证券私募");
  expect(visibleText()).toContain("✓\n云帆价值成长");
});

it("opens no poster in place of WeChat if it isn't known how the list can be shared", async () => {
  await openScreen("education.list");
  await press("分享");
  lose("weChatIsHaveSp");
  await press("微信好友");
  expect(message()).toContain("网络连接失败");
  expect(visibleText()).not.toContain("保存海报");
});
