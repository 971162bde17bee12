import { expect, it } from "vitest";
import {
  expectSameWhenReopened,
  fill,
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

const talk = "下周三到访";

const talks = () => sandboxState().communications.filter(({ content }) => content === talk);

async function writeTalk(): Promise<void> {
  await openScreen("investor.detail");
  await press("沟通记录");
  await press("添加沟通");
  await fill("沟通内容", talk);
}

async function save(): Promise<void> {
  await press("保存");
  await press("确定");
}

it("keeps the text of a refused talk in the form, and shows the talk once it is saved", async () => {
  await writeTalk();
  refuseNextRequest("addCommunicationV2", "服务繁忙");
  await save();
  expect(messageText()).toBe("服务繁忙");
  expect(visibleText()).toContain(talk);
  await save();
  expect(talks()).toHaveLength(1);
  await expectSameWhenReopened();
  expect(visibleText()).toContain(talk);
});

it("says that a talk may have been saved when no reply comes", async () => {
  await writeTalk();
  loseNextReply("addCommunicationV2");
  await save();
  expect(messageText()).toBe("未收到结果，可能已提交成功，请先查看再重试");
  expect(talks()).toHaveLength(1);
});

it("says that a talk was refused even if the adviser has left the form", async () => {
  await writeTalk();
  const deliver = holdReplies("addCommunicationV2");
  refuseNextRequest("addCommunicationV2", "服务繁忙");
  await save();
  await press("返回");
  await deliver();
  expect(messageText()).toBe("服务繁忙");
});

it("waits a minute longer for a slow reply", async () => {
  await writeTalk();
  const deliver = holdReplies("addCommunicationV2");
  await save();
  await passTime(15_000);
  expect(visibleText()).toContain("网络较慢，正在确认结果");
  await deliver();
  expect(visibleText()).toContain("沟通记录");
  expect(talks()).toHaveLength(1);
});
