import { expect, it } from "vitest";
import { expectSameWhenReopened, goOnline, holdReplies, loseNextReply, messageText, openScreen, press, visibleText } from "./app";

const likes = () => Number(/(\d+)人/.exec(visibleText())![1]);

it("shows a like at once, and doesn't add it to the next item", async () => {
  await openScreen("education.topic.detail");
  await press(/^第一讲/);
  const before = likes();
  const deliver = holdReplies("investorEducationDetail");
  await press(/^点赞/);
  expect(likes()).toBe(before + 1);
  await deliver();

  const save = holdReplies("investorEducationCancelFavor");
  await press(/赞/);
  await press("下一个");
  holdReplies("investorEducationDetail");
  const shown = likes();
  await save();
  expect(likes()).toBe(shown);
});

it("shows a like although the reply was lost, so that the adviser doesn't undo it with a second press", async () => {
  await openScreen("education.media.detail");
  const before = likes();
  loseNextReply("investorEducationFavor");
  loseNextReply("investorEducationDetail");
  await press(/^点赞/);
  expect(likes()).toBe(before);
  await goOnline();
  expect(likes()).toBe(before + 1);
  await expectSameWhenReopened();
});

it("keeps showing an item if the next one can't be loaded", async () => {
  await openScreen("education.topic.detail");
  await press(/^第一讲/);
  loseNextReply("investorEducationDetail");
  await press("下一个");
  expect([visibleText(), messageText()]).toEqual([expect.stringMatching(/^第一讲/), "网络连接失败，请检查网络后重试"]);
  await goOnline();
  expect(visibleText()).toMatch(/^第一讲/);
  await press("下一个");
  expect(visibleText()).toMatch(/^第二讲/);
});

it("shows the attachments and categories of live shows once the network is back", async () => {
  loseNextReply("liveShowDetailAttachment");
  await openScreen("live.show.detail");
  expect(visibleText()).not.toContain("产品说明书.pdf");
  await goOnline();
  await expectSameWhenReopened();
  expect(visibleText()).toContain("产品说明书.pdf");

  loseNextReply("liveShowCategories");
  await openScreen("live.show.list");
  expect(visibleText()).toContain("家族信托答疑专场");
  await goOnline();
  await expectSameWhenReopened();
  expect(visibleText()).toContain("财富配置");
});

it("shows the product that was added to a short video although the reply was lost", async () => {
  await openScreen("short.video.detail");
  await press("添加产品");
  await press("证券私募");
  await press("云帆价值成长");
  loseNextReply("courseAddProduct");
  await press("完成");
  expect(messageText()).toContain("请先查看再重试");
  await press("取消");
  expect(visibleText()).toContain("云帆价值成长");
  await expectSameWhenReopened();
});

it("preselects the product that was just added to a short video", async () => {
  await openScreen("short.video.detail");
  await press("添加产品");
  await press("证券私募");
  await press("云帆价值成长");
  const deliver = holdReplies("getShortVideoDetail");
  await press("完成");
  await press("添加产品");
  await deliver();
  await press("证券私募");
  expect(visibleText()).toContain("✓\n云帆价值成长");
});

it("opens no poster if the setting for sharing to WeChat can't be loaded", async () => {
  await openScreen("education.list");
  await press("分享");
  loseNextReply("weChatIsHaveSp");
  await press("微信好友");
  expect(messageText()).toContain("网络连接失败");
  expect(visibleText()).not.toContain("保存海报");
});
