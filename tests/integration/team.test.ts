import { expect, it } from "vitest";
import { goOnline, holdReplies, loseNextReply, openScreen, press, refuseNextRequest, visibleText } from "./app";

it("keeps the chosen department while the figures of another one are still on their way", async () => {
  await openScreen("team.new");
  const arrive = holdReplies("getMyTeamTargetComplete");
  await press("切换团队");
  await press("杭州分公司");
  await press("切换团队");
  await press("上海二部");
  expect(visibleText()).not.toContain("8020万元");
  await arrive();
  const shown = visibleText();
  expect(shown).toContain("上海二部");
  await openScreen("team.new");
  expect(visibleText()).toBe(shown);
});

it("loads the figures that got no reply once the network is back, and leaves the others in place", async () => {
  loseNextReply("getMyTeamTargetComplete");
  await openScreen("team.new");
  expect(visibleText()).toContain("团队客户情况");
  expect(visibleText()).toContain("点击重试");
  await goOnline();
  expect(visibleText()).toContain("8020万元");
  expect(visibleText()).not.toContain("点击重试");
});

it("asks again for a member's record that was refused", async () => {
  refuseNextRequest("getMyTeamDetailBusiness", "服务繁忙");
  await openScreen("team.memberInfo");
  expect(visibleText()).toContain("服务繁忙");
  await press(/点击重试/);
  expect(visibleText()).toContain("业务信息");
});
