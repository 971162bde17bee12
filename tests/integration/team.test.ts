import { expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { teamTarget } from "../support/teamTarget";
import { goOnline, holdReplies, loseNextReply, openScreen, press, refuseNextRequest, visibleText } from "./app";

it("keeps the chosen department when the figures of another one arrive late", async () => {
  await openScreen("team.new");
  const deliver = holdReplies("getMyTeamTargetComplete");
  await press("切换团队");
  await press("杭州分公司");
  await press("切换团队");
  await press("上海二部");
  expect(visibleText()).not.toContain(teamTarget(example.department));
  await deliver();
  const shown = visibleText();
  expect(shown).toContain("上海二部");
  await openScreen("team.new");
  expect(visibleText()).toBe(shown);
});

it("loads missing figures once the network is back, and keeps the others in place", async () => {
  loseNextReply("getMyTeamTargetComplete");
  await openScreen("team.new");
  expect(visibleText()).toContain("团队客户情况");
  expect(visibleText()).toContain("点击重试");
  await goOnline();
  expect(visibleText()).toContain(teamTarget(example.department));
  expect(visibleText()).not.toContain("点击重试");
});

it("loads a member's record again after a refusal", async () => {
  refuseNextRequest("getMyTeamDetailBusiness", "服务繁忙");
  await openScreen("team.memberInfo");
  expect(visibleText()).toContain("服务繁忙");
  await press(/点击重试/);
  expect(visibleText()).toContain("业务信息");
});
