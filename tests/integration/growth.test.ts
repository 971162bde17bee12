import { expect, it } from "vitest";
import { goOffline, goOnline, holdReplies, loseNextReply, messageText, openScreen, press, visibleText } from "./app";

it("lets an adviser invite others once the network is back", async () => {
  loseNextReply("searchAdvistorAppConfig");
  await openScreen("studio.invitations");
  await goOnline();
  await press("分享");
  expect(visibleText()).toContain("微信好友");
});

it("draws the graph of visitors and the adviser's influence once the network is back", async () => {
  loseNextReply("getHighValueDayCount");
  loseNextReply("getMarketingInvestorInfluenceScore");
  await openScreen("leads.marketing.clue.atlas");
  expect(visibleText()).toContain("点击重试");
  await goOnline();
  expect(visibleText()).toContain("您的人脉影响力分值为");
  expect(visibleText()).toContain("近1周");
});

it("shows no error about the inviting adviser's card over another screen", async () => {
  const deliver = holdReplies("getMyInfo");
  await openScreen("studio.invitations");
  await press("合作咨询顾问");
  await press(/^周明远/);
  await goOffline();
  await deliver();
  expect(messageText()).toBe("");
});
