import { expect, it } from "vitest";
import { navigation } from "@/navigation/navigation";
import type { CallName } from "@/net/catalogue";
import { userStorage } from "@/storage/userStorage";
import { countSent, fill, messageText, openScreen, press, refuseNextRequest, visibleText } from "./app";
import { nameOf, pressables } from "./page";
import { settle } from "./settle";

interface Save {
  choices?: (string | RegExp)[];
  fields?: Record<string, string>;
  /** The buttons that save: the screen's own, and the one of the question that may follow. */
  save: (string | RegExp)[];
  call: CallName;
}

const password = "Tavix2027";

it.each<[screen: Parameters<typeof openScreen>[0], Save]>([
  ["studio.user.mobile.step.0", { fields: { 请输入验证码: "1234" }, save: ["下一步"], call: "checkAuthCode" }],
  [
    "studio.user.mobile.step.1",
    { fields: { 请输入手机号: "13900139000", 请输入验证码: "1234" }, save: ["确认修改"], call: "changeMobile" },
  ],
  ["studio.user.password", { fields: { 原密码: "old", 新密码: password, 确认新密码: password }, save: ["确定"], call: "changePassword" }],
  ["user.reset.password", { fields: { 设置密码: password, 确认密码: password }, save: ["完成"], call: "findPassword" }],
  [
    "user.forgot.password",
    { fields: { 手机号: "13800138000", 图文验证码: "1234", 短信验证码: "1234" }, save: ["下一步"], call: "checkAuthCode" },
  ],
  ["user.authentication", { fields: { 姓名: "林晓峰", 身份证号: "310101199001010012" }, save: ["确定"], call: "idAuth" }],
  ["investor.add", { choices: [/^客户来源/, "市场活动"], fields: { 手机号码: "13900139000" }, save: ["完成"], call: "addConsumerRequest" }],
  ["investor.edit", { fields: { 备注: "喜欢喝茶" }, save: ["完成"], call: "updateCustomer" }],
  ["investor.bank.add@modify", { fields: { 备注: "工资" }, save: ["保存"], call: "updateBankCard" }],
  ["investor.bank.add@modify", { save: ["删除", "确定"], call: "deleteBankCard" }],
  ["common.investor.apply.list", { choices: [/^何素珍/], save: ["报名"], call: "activityApply" }],
  ["calendar.add@update", { fields: { 内容: "带上报告" }, save: ["完成"], call: "updateCalendar" }],
  ["discovery.activity.enrollment.edit", { fields: { 报名说明: "带一位朋友" }, save: ["保存"], call: "activitySignUpInfoUpdate" }],
  ["leads.headline.comment", { fields: { 评论: "值得一读" }, save: ["保存"], call: "saveFinanceComment" }],
  ["leads.headline.replace", { choices: [/^社会消费品/], save: ["保存"], call: "replaceFinance" }],
  ["leads.marketing.clue.merge", { choices: [/^何素珍/], save: ["合并", "确定"], call: "mergeMarketingClue" }],
  ["leads.marketing.page.change.card", { choices: ["简约风格"], save: ["保存"], call: "updateCardStyle" }],
  ["studio.appoint.attachment.add", { save: ["确定", "确定"], call: "addReserveAttachment" }],
  ["studio.appoint.reject", { fields: { 请填写拒绝原因: "额度已满" }, save: ["拒绝", "确定"], call: "rejectReasonReservation" }],
  ["studio.appoint.business.modify", { fields: { 备注: "已核对" }, save: ["保存&受理预约", "确定"], call: "modifyBusinessAppoint" }],
  [
    "service.appoint",
    { choices: [/^姓名/, /^何素珍/, /^预购日期/], fields: { 预约额度: "100" }, save: ["提交预约", "确定"], call: "addReservation" },
  ],
  ["service.appoint@changed", { fields: { 备注: "已核对" }, save: ["保存&受理预约", "确定"], call: "updateBespeak" }],
  ["college.plain.detail", { save: [/^\d+$/], call: "fabulous" }],
  ["college.topic.detail", { save: [/^\d+$/], call: "fabulous" }],
  ["college.video.detail", { save: [/^\d+$/], call: "fabulous" }],
  ["discovery.content.detail", { save: ["隐藏模块"], call: "postOwnerConfig" }],
  ["education.media.detail", { save: [/^点赞/], call: "investorEducationFavor" }],
  ["leads.helper.transmit.history", { save: ["删除", "确定"], call: "deleteMomentsHistoryArticle" }],
])("keeps everything after a refused save, and can save again: %s", async (screen, { choices = [], fields = {}, save, call }) => {
  await openScreen(screen);
  // Opens the screen a second time above the first, so that it can close.
  const { name: front, props } = navigation.frontScreen()!;
  navigation.showModal({ screen: front, props: { ...props, showType: "show-dismiss" } });
  await settle();
  for (const name of choices) await press(name);
  for (const [name, text] of Object.entries(fields)) await fill(name, text);
  const before = visibleText();
  refuseNextRequest(call);
  for (const button of save) await press(button);
  expect(messageText()).toMatch(/^服务繁忙$|失败/);
  expect(visibleText()).toBe(`${before}\n${messageText()}`);
  expect(userStorage.context).not.toBeNull();
  for (const button of save) await press(button);
  expect(countSent(call)).toBe(2);
});

it.each<[screen: Parameters<typeof openScreen>[0], save: string]>([
  ["leads.headline.replace", "保存"],
  ["leads.helper.transmit", "编辑文章"],
  ["studio.appoint.attachment.add@none", "确定"],
  ["user.forgot.password", "下一步"],
  ["user.reset.password", "完成"],
])("can't be saved before anything has been entered: %s", async (screen, save) => {
  await openScreen(screen);
  expect(pressables().find((one) => nameOf(one) === save)).toHaveProperty("disabled", true);
});
