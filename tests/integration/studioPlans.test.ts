import { expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import {
  expectSameWhenReopened,
  fill,
  holdReplies,
  loseNextReply,
  messageText,
  openScreen,
  press,
  refuseNextRequest,
  sandboxState,
  visibleText,
} from "./app";

const plan = () => sandboxState().assetPlans.find(({ id }) => id === example.ownPlan.id)!;

it("keeps both of two quick edits of a plan", async () => {
  await openScreen("strategy.detail");
  await press("编辑方案");
  await fill("资产配置方案名称", "第二版");
  const deliver = holdReplies("getAssetsDetail");
  await press("保存");
  expect(messageText()).toBe("保存成功");
  await press("编辑方案");
  await deliver();
  await fill("资产配置方案介绍", "一年看一次");
  await press("保存");
  expect(plan()).toMatchObject({ name: "第二版", introduction: "一年看一次" });
  await expectSameWhenReopened();
});

it("opens no editor with an outdated plan, and keeps what was typed after a refusal or a lost reply", async () => {
  await openScreen("strategy.detail");
  await press("编辑方案");
  await fill("资产配置方案名称", "第二版");
  refuseNextRequest("updateAssets", "服务繁忙");
  await press("保存");
  expect(messageText()).toBe("服务繁忙");
  loseNextReply("updateAssets");
  loseNextReply("getAssetsDetail");
  await press("保存");
  expect(messageText()).toContain("请先查看再重试");
  expect(visibleText()).toContain("第二版");

  await press("返回");
  loseNextReply("getAssetsDetail");
  await press("编辑方案");
  expect(messageText()).toBe("网络连接失败，请检查网络后重试");
  await press("编辑方案");
  await press("保存");
  expect(plan().name).toBe("第二版");
  await expectSameWhenReopened();
});

it("opens no editor for a deleted plan although the reply to the deletion was lost", async () => {
  await openScreen("strategy.detail");
  loseNextReply("deleteAssetsDetail");
  await press("删除");
  await press("确定");
  expect(messageText()).toContain("请先查看再重试");
  expect(plan()).toBeUndefined();
  await press("编辑方案");
  expect(messageText()).toContain("不存在");
});
