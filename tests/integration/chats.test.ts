import { expect, it } from "vitest";
import { invalidate } from "@/net/liveData";
import {
  countSent,
  expectSameWhenReopened,
  fill,
  goOnline,
  holdReplies,
  loseNextReply,
  messageText,
  openScreen,
  press,
  refuseNextRequest,
  visibleText,
} from "./app";
import { settle } from "./settle";

it("shows a group's new name at once, also in the form for the next change", async () => {
  await openScreen("im_conversation_group_setting");
  await press(/^群聊名称/);
  await fill("群聊名称", "年末沙龙");
  const deliver = holdReplies("chatgroupInfo");
  await press("完成");
  expect(visibleText()).toContain("年末沙龙");
  await deliver();
  await press(/^群聊名称/);
  expect(visibleText()).toContain("年末沙龙");
  await press("返回");
  await expectSameWhenReopened();
});

it("keeps a refused name in the form, and shows a saved one although the reply was lost", async () => {
  await openScreen("im_conversation_group_setting");
  await press(/^群聊名称/);
  await fill("群聊名称", "年末沙龙");
  refuseNextRequest("updateChatGroup", "名称不合规");
  await press("完成");
  expect(messageText()).toBe("名称不合规");
  expect(visibleText()).toContain("年末沙龙");
  loseNextReply("updateChatGroup");
  loseNextReply("chatgroupInfo");
  await press("完成");
  expect(messageText()).toBe("未收到结果，可能已提交成功，请先查看再重试");
  await press("返回");
  await press(/^群聊名称/);
  expect(visibleText()).toContain("年末沙龙");
});

it("shows the invited members although the reply was lost", async () => {
  await openScreen("im_conversation_group_setting");
  await press("邀请专家");
  await press("顾晓春");
  loseNextReply("inviteChatGroup");
  await press("完成");
  await press("返回");
  expect(visibleText()).toContain("顾晓春");
  await expectSameWhenReopened();
});

it("loads the messages of a chat once the network is back, and no older ones when other data reload", async () => {
  loseNextReply("getConversationDetail");
  await openScreen("im_conversation_detail");
  expect(visibleText()).toContain("点击重试");
  await goOnline();
  expect(visibleText()).toContain("学校把费用清单发来了，您帮我看看");
  const before = countSent("getConversationDetail");
  invalidate("getConversationDetail");
  await settle();
  expect(countSent("getConversationDetail")).toBe(before);
});
