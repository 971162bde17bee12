import { expect, it } from "vitest";
import { dayText } from "@/common/displayText";
import { shiftDay } from "@/components/Agenda/days";
import { example } from "@sandbox/seed/examples";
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
  sandboxState,
  visibleText,
} from "./app";

async function fillBankCard(): Promise<void> {
  await press("添加银行卡");
  await fill("银行卡号", "6210000010");
  await fill("身份证号", "310101197003070018");
}

it("keeps what the back office has changed in a bank card while its form was open", async () => {
  await openScreen("investor.bank.add@modify");
  const card = sandboxState().bankCards.find(({ id }) => id === 90003)!;
  card.reservedMobile = "13900139000";
  await fill("备注", "养老金");
  await press("保存");
  expect(card).toMatchObject({ reservedMobile: "13900139000", memo: "养老金" });
});

it("lists a bank card although the reply to its save was lost", async () => {
  await openScreen("investor.bank.list");
  await fillBankCard();
  loseNextReply("addBankCard");
  await press("保存");
  expect(messageText()).toContain("请先查看再重试");
  await press("返回");
  expect(visibleText()).toContain("6210 0000 10");
  await expectSameWhenReopened();
});

it("adds a bank card only once after two presses of 保存, and lists it as soon as the network is back", async () => {
  await openScreen("investor.bank.list");
  await fillBankCard();
  const deliver = holdReplies("addBankCard");
  await press("保存");
  await press("保存");
  loseNextReply("getAdvisorBankCardList");
  await deliver();
  expect([countSent("addBankCard"), messageText()]).toEqual([1, "保存成功"]);
  await goOnline();
  expect(visibleText()).toContain("6210 0000 10");
  await expectSameWhenReopened();
});

it("shows a new reminder on its day", async () => {
  await openScreen("calendar.list");
  await press("新建提醒");
  await press(/^提醒类型/);
  await press("投资意向");
  await press(/^客户姓名/);
  await press(/李静/);
  await press(/^提醒时间/);
  await fill("内容", "带上报告");
  await press("完成");
  expect(messageText()).toBe("保存成功");
  expect(visibleText()).toContain("带上报告");
  await expectSameWhenReopened();
});

it("shows today after an edit, and the day of the last deleted reminder after a deletion", async () => {
  const inFiveDays = shiftDay(dayText(), 5);
  const nameless = sandboxState().customers.find(({ adviserId, name }) => adviserId === example.adviser.id && !name)!;
  const time = new Date(`${inFiveDays}T09:00:00`).getTime();
  sandboxState().reminders.push({ id: 79_001, adviserId: example.adviser.id, customerId: nameless.id, type: 1, time, memo: "带上报告" });
  await openScreen("calendar.list", { data: { selected: inFiveDays } });
  const isToday = () => !visibleText().includes("回到今天");
  await press(/带上报告/);
  await press("编辑");
  expect(visibleText()).toContain("未实名");
  await fill("内容", "带上合同");
  await press("完成");
  await press("返回");
  expect(isToday()).toBe(true);

  await press("批量删除提醒");
  await press(/带上合同/);
  const before = countSent("getCalendarMyReminder");
  await press("删除");
  expect(isToday()).toBe(false);
  expect(countSent("getCalendarMyReminder")).toBe(before + 1);
});

it("shows no error about the agenda over the form for a reminder", async () => {
  const deliver = holdReplies("readNewCalendars");
  loseNextReply("readNewCalendars");
  await openScreen("calendar.list");
  await press("新建提醒");
  await deliver();
  expect(messageText()).toBe("");
});

it("shows a new talk in the list of all talks", async () => {
  await openScreen("tracking.list");
  await press("添加沟通记录");
  await press(/请选择客户/);
  await press(/李静/);
  await fill("沟通内容", "下周三到访");
  await press("保存");
  await press("确定");
  expect(visibleText()).toContain("下周三到访");
  expect(sandboxState().communications.filter(({ content }) => content === "下周三到访")).toHaveLength(1);
  await expectSameWhenReopened();
});
