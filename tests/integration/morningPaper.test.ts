import { expect, it } from "vitest";
import {
  countSent,
  expectSameWhenReopened,
  fill,
  goOffline,
  goOnline,
  holdReplies,
  loseNextReply,
  messageText,
  openScreen,
  passTime,
  press,
  refuseNextRequest,
  sandboxState,
  visibleText,
} from "./app";

const HIDDEN = "分享后不展示该模块";
const count = (text: string) => visibleText().split(text).length - 1;

it("shows a block as hidden that was hidden without a reply, and leaves a refused one", async () => {
  await openScreen("leads.headline");
  refuseNextRequest("transformModuleHideState", "服务繁忙");
  await press("隐藏模块", { near: "行业动态" });
  expect(messageText()).toBe("服务繁忙");
  expect(count(HIDDEN)).toBe(0);
  loseNextReply("transformModuleHideState");
  loseNextReply("getHeadline");
  await press("隐藏模块", { near: "行业动态" });
  expect(messageText()).toContain("请先查看再重试");
  expect(count(HIDDEN)).toBe(0);
  await goOnline();
  expect(count(HIDDEN)).toBe(1);
  await expectSameWhenReopened();
});

it("begins the next comment with the one that was saved without a reply", async () => {
  await openScreen("leads.headline");
  await press("编辑观点");
  await fill("评论", "消费回暖");
  loseNextReply("saveFinanceComment");
  loseNextReply("getHeadline");
  await press("保存");
  await press("返回");
  expect(visibleText()).not.toContain("消费回暖");
  await press("编辑观点");
  expect(visibleText()).toContain("消费回暖");
  await press("返回");
  await expectSameWhenReopened();
});

it("has the chosen headline at once, also on a slow connection", async () => {
  await openScreen("leads.headline");
  const arrive = holdReplies("getHeadline");
  await press("换一换");
  await press(/^存款利率再下调/);
  await press("保存");
  const shown = visibleText();
  expect(shown.indexOf("存款利率再下调")).toBeLessThan(shown.indexOf("市场行情"));
  await arrive();
  await expectSameWhenReopened();
});

it("loads what is missing of the paper once the network is back", async () => {
  loseNextReply("getStock");
  await openScreen("leads.headline");
  expect(visibleText()).toContain("宏观要闻");
  expect(visibleText()).not.toContain("市场行情");
  await goOffline();
  await goOnline();
  expect(visibleText()).toContain("市场行情");
  expect(countSent("getLatestHeadline")).toBe(1);
  await expectSameWhenReopened();
});

it("shows the services that were just chosen, and begins the next choice with them", async () => {
  await openScreen("leads.headline");
  await press(/^添加推荐服务/);
  await press("固定收益");
  await press("稳盈季季鑫一号");
  const arrive = holdReplies("getMarketingList");
  await press("完成");
  expect(messageText()).toBe("保存成功");
  await press(/^添加推荐服务/);
  await arrive();
  await press("天维安享家族信托一期");
  await press("完成");
  expect(visibleText()).toContain("稳盈季季鑫一号");
  expect(visibleText()).toContain("天维安享家族信托一期");
  await expectSameWhenReopened();
});

it("shows an attached service whose record got lost once the network is back, and doesn't offer to add the first one", async () => {
  await openScreen("leads.headline");
  await press(/^添加推荐服务/);
  await press("固定收益");
  await press("稳盈季季鑫一号");
  await press("完成");
  loseNextReply("getProductPage");
  await openScreen("leads.headline");
  expect(messageText()).toContain("网络连接失败");
  expect(visibleText()).not.toContain("添加推荐服务");
  await goOnline();
  expect(visibleText()).toContain("稳盈季季鑫一号");
});

it("begins one share for a poster whose code is refused", async () => {
  refuseNextRequest("getShortUrl", "短链服务繁忙");
  await openScreen("leads.headline.share.poster");
  expect(messageText()).toBe("短链服务繁忙");
  await passTime(60_000);
  expect(countSent("getParentId")).toBe(1);
});

it("tells only once that the poster's code is missing, and on no other screen", async () => {
  loseNextReply("getParentId");
  loseNextReply("authAddString");
  await openScreen("leads.headline");
  await press("换一换");
  loseNextReply("getParentId");
  loseNextReply("authAddString");
  await goOnline();
  expect(countSent("getParentId")).toBe(2);
  expect(messageText()).toBe("");
});

it("keeps the paper that the adviser is reading when it is withdrawn", async () => {
  await openScreen("leads.headline");
  for (const paper of sandboxState().headlines) paper.isWithdrawn = true;
  const arrive = holdReplies("getHeadline");
  await press("隐藏模块");
  await press("添加推荐服务");
  await arrive();
  expect(messageText()).toBe("");
  await passTime(5000);
  await press("取消");
  expect(visibleText()).toContain("财经头条");
});

it("can be read while the code of its calendar is loading", async () => {
  const arrive = holdReplies("getParentId");
  await openScreen("leads.headline");
  const isLoading = () => document.querySelector("[aria-label=加载中]") !== null;
  expect(isLoading()).toBe(false);
  await press("分享日历");
  expect(isLoading()).toBe(true);
  await arrive();
  expect(isLoading()).toBe(false);
});
