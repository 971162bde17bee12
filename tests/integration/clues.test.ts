import { expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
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
import { interceptRequests } from "./connection";

const { visitor } = example;
const talk = "下周三到访";

async function save(): Promise<void> {
  await press("保存");
  await press("确定");
}

const lines = () => visibleText().split("\n");
/** Returns the line at this distance below a caption or name. */
const lineAfter = (text: string, distance = 1) => lines()[lines().indexOf(text) + distance];

it.each([
  { name: "a clue", screen: "leads.marketing.clue.detail@unconverted", tab: "沟通记录" },
  { name: "a visitor", screen: "leads.track.detail", tab: "跟进" },
] as const)("shows a talk with $name as soon as the network is back", async ({ screen, tab }) => {
  await openScreen(screen);
  await press(tab);
  await press("添加沟通");
  await fill("沟通内容", talk);
  refuseNextRequest("addClueInvestorTracking", "服务繁忙");
  await save();
  expect(messageText()).toBe("服务繁忙");

  loseNextReply("getTrackingList");
  await save();
  expect(messageText()).toBe("保存成功");
  expect(visibleText()).not.toContain(talk);
  await goOnline();
  expect(visibleText()).toContain(talk);
  expect(sandboxState().communications.filter(({ content }) => content === talk)).toHaveLength(1);
  await expectSameWhenReopened();
});

it("shows a saved talk although the reply was lost, so that nobody enters it twice", async () => {
  await openScreen("leads.track.detail");
  await press("跟进");
  await press("添加沟通");
  await fill("沟通内容", talk);
  loseNextReply("addClueInvestorTracking");
  await save();
  expect(messageText()).toContain("可能已提交成功");
  await press("返回");
  expect(visibleText()).toContain(talk);
});

it("marks a clue as converted even if the adviser has left the form before the reply", async () => {
  await openScreen("leads.marketing.clue");
  const name = lines()[lines().indexOf("转化") - 2]!;
  const count = Number(lineAfter("已转化客户"));
  await press("转化", { near: name });
  await press("合并至已有客户");
  await press(/何素珍/);
  const deliver = holdReplies("mergeMarketingClue");
  await press("合并");
  await press("确定");
  await press("返回");
  expect(lineAfter(name, 2)).toBe("转化");
  await deliver();
  expect(lineAfter(name, 2)).toBe("已转化");
  expect(Number(lineAfter("已转化客户"))).toBe(count + 1);
  await expectSameWhenReopened();
});

it("counts a clue that was converted to a new customer once the network is back", async () => {
  await openScreen("leads.marketing.clue");
  const name = lines()[lines().indexOf("转化") - 2]!;
  const count = Number(lineAfter("已转化客户"));
  await press("转化", { near: name });
  await press("转化为新客户");
  await fill(/^手机号码/, "13800138999");
  await press(/^客户来源/);
  await press("自有资源");
  loseNextReply("getRelatedMarketClueList");
  await press("完成");
  await goOffline();
  await goOnline();
  expect(lineAfter(name, 2)).toBe("已转化");
  expect(Number(lineAfter("已转化客户"))).toBe(count + 1);
  await expectSameWhenReopened();
});

it("shows a new talk in the list of converted customers", async () => {
  await openScreen("leads.marketing.clue.investor");
  const latestTalk = () => lineAfter("沈雨桐", 7);
  const before = latestTalk();
  await press(/沈雨桐/);
  await press("沟通记录");
  await press("添加沟通");
  await fill("沟通内容", talk);
  await save();
  await press("返回");
  expect(latestTalk()).not.toBe(before);
  await expectSameWhenReopened();
});

it("shows changes of a visitor's tags at once, and after lost replies once the network is back", async () => {
  const taggings = () => sandboxState().visitorTaggings.filter(({ visitorId }) => visitorId === visitor.wechatId).length;
  const before = taggings();
  await openScreen("leads.track.detail");
  await press("添加标签");
  const deliver = holdReplies("getInvestorTagList");
  await press("养老规划");
  await press("稳健理财");
  await press("返回");
  expect(visibleText()).toContain("养老规划");
  expect(visibleText()).not.toContain("稳健理财");
  await deliver();

  await press("添加标签");
  loseNextReply("investorTagBind");
  loseNextReply("getInvestorTagList");
  loseNextReply("getInvestorTagCategoryList");
  await press("海外配置");
  expect(messageText()).toContain("可能已提交成功");
  await goOnline();
  await press("海外配置");
  expect(taggings()).toBe(before);
  await press("返回");
  expect(visibleText()).not.toContain("海外配置");
  await expectSameWhenReopened();
});

it("shows an error instead of the old order if the chosen order can't be loaded", async () => {
  await openScreen("leads.track.list");
  expect(visibleText()).toContain("互动次数");
  await press("按最近访问");
  refuseNextRequest("getInvestorList", "服务繁忙");
  await press("按AI信任度");
  expect(visibleText()).toContain("服务繁忙");
  expect(visibleText()).not.toContain("互动次数");
  await press(/点击重试/);
  expect(visibleText()).toContain("互动次数");
});

it("draws the curves of visits once the network is back", async () => {
  loseNextReply("getStatisticTrendReceiver");
  loseNextReply("getStatisticInVestor");
  await openScreen("leads.marketing.clue.analysis");
  const curves = () => [...document.querySelectorAll("[role=img][aria-label*=访客人数]")].map((curve) => curve.getAttribute("aria-label"));
  const empty = expect.stringContaining("最高0");
  expect(curves()).toEqual([empty, empty]);
  await goOnline();
  expect(curves()).toEqual([expect.not.stringContaining("最高0"), expect.not.stringContaining("最高0")]);
});

it("keeps an error and its 点击重试 in place during the next attempt", async () => {
  loseNextReply("getMarketClueList");
  await openScreen("leads.marketing.clue.detail");
  const before = visibleText();
  const deliver = holdReplies("getMarketClueList");
  loseNextReply("getMarketClueList");
  await goOnline();
  expect(visibleText()).toBe(before);
  await deliver();
  const deliverAgain = holdReplies("getMarketClueList");
  await press("点击重试");
  expect(visibleText()).toContain("正在重试");
  await deliverAgain();
  expect(visibleText()).not.toContain("重试");
});

it("doesn't repeat a query for visits whose reply has no data", async () => {
  interceptRequests(({ names }) =>
    names.includes("getStatisticTrendReceiver") ? Promise.resolve(Response.json({ success: true })) : undefined,
  );
  await openScreen("leads.marketing.clue.analysis");
  const sent = countSent("getStatisticTrendReceiver");
  await passTime(60_000);
  expect(countSent("getStatisticTrendReceiver")).toBe(sent);
});

it("shows a message for a refused tag even if the platform gives no reason", async () => {
  await openScreen("leads.track.detail");
  await press("添加标签");
  refuseNextRequest("investorTagBind", "");
  await press("养老规划");
  expect(messageText()).toBe("服务器异常");
});
