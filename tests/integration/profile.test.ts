import { get, type IncomingMessage } from "node:http";
import { json } from "node:stream/consumers";
import { expect, it } from "vitest";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { navigation } from "@/navigation/navigation";
import { userStorage } from "@/storage/userStorage";
import { example } from "@sandbox/seed/examples";
import { signIn } from "../look/signIn";
import {
  countSent,
  expectSameWhenReopened,
  fill,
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

const mayBeSaved = "未收到结果，可能已提交成功，请先查看再重试";

const adviser = () => sandboxState().advisers.find(({ id }) => id === example.adviser.id)!;

/** Returns the code of the last SMS. */
async function lastCode(): Promise<string> {
  const reply = await new Promise<IncomingMessage>((resolve) => get(`${env.kro.baseService}/sandbox/outbox`, resolve));
  return ((await json(reply)) as { code: string }[]).at(-1)!.code;
}

async function enterEmail(email: string): Promise<void> {
  await press(/^邮箱/);
  await fill("邮箱", email);
  await press("完成");
}

/** Signs in another adviser on the same phone. */
async function signInAsColleague(): Promise<void> {
  navigation.closeAll();
  await userStorage.deleteUser();
  await signIn(example.colleague.mobile);
}

it("shows a saved e-mail address once the network is back, although the reply was lost", async () => {
  await openScreen("studio.user.profile");
  loseNextReply("updateEmail");
  loseNextReply("getMyInfo");
  await enterEmail("lin@tavix.example");
  expect(messageText()).toBe(mayBeSaved);
  await goOnline();
  expect(visibleText()).toContain("lin@tavix.example");
  await expectSameWhenReopened();
});

it("keeps a typed e-mail address for the next try after a refused save", async () => {
  await openScreen("studio.user.profile");
  refuseNextRequest("updateEmail");
  await enterEmail("lin@tavix.example");
  await press(/^邮箱/);
  expect(visibleText()).toContain("lin@tavix.example");
});

it("changes an e-mail address although the record couldn't be loaded at first, and shows it at once", async () => {
  loseNextReply("getMyInfo");
  await openScreen("studio.user.profile");
  await press(/^邮箱/);
  await fill("邮箱", "lin@tavix.example");
  const deliver = holdReplies("getMyInfo");
  await press("完成");
  expect(visibleText()).toContain("lin@tavix.example");
  await deliver();
});

it("shows the new mobile number in the form and the profile although the reply was lost", async () => {
  await openScreen("studio.user.profile");
  await press(/^手机号/);
  await press("获取验证码");
  await fill("请输入验证码", await lastCode());
  await press("下一步");
  await fill("请输入手机号", "13900139000");
  await press("发送验证码");
  await fill("请输入验证码", await lastCode());
  loseNextReply("changeMobile");
  await press("确认修改");
  expect(messageText()).toBe(mayBeSaved);
  await press("返回");
  expect(visibleText()).toContain("13900139000");
  await press("返回");
  expect(visibleText()).toContain("13900139000");
});

it("closes both steps of a change of the mobile number even if another screen covers them when the reply arrives", async () => {
  await openScreen("studio.user.profile");
  await press(/^手机号/);
  await press("获取验证码");
  await fill("请输入验证码", await lastCode());
  await press("下一步");
  await fill("请输入手机号", "13900139000");
  await press("发送验证码");
  await fill("请输入验证码", await lastCode());
  const deliver = holdReplies("changeMobile");
  await press("确认修改");
  navigation.showModal({ screen: screenName.USER_VERSION, props: { showType: "show-dismiss" } });
  await deliver();
  navigation.dismissModal();
  await passTime(1000);
  expect(visibleText()).toMatch(/13900139000[^]*退出当前账号/);
});

const isOn = (name: string) => visibleText().includes(`${name}\n✓`);

it("saves each of several quick changes of the notification settings on a slow connection", async () => {
  await openScreen("studio.user.message");
  const deliver = holdReplies("saveMessageSetting");
  for (const name of ["日常沟通", "震动提醒", "日常沟通"]) await press(name);
  const shown = visibleText();
  await deliver();
  expect(visibleText()).toContain(shown);
  expect(countSent("saveMessageSetting")).toBe(3);
  await expectSameWhenReopened();
});

it("doesn't save a pending change of the notification settings for the adviser who signs in next", async () => {
  await openScreen("studio.user.message");
  const deliver = holdReplies("saveMessageSetting");
  await press("声音提醒");
  await press("震动提醒");
  await signInAsColleague();
  await deliver();
  const colleague = sandboxState().advisers.find(({ id }) => id === example.colleague.id)!;
  expect(colleague.noticeSetting).toMatchObject({ sound: 1, vibrate: 1 });
});

it("opens a form at once, even if a save of the adviser who was signed in before is still pending", async () => {
  await openScreen("studio.user.profile");
  holdReplies("updateEmail");
  await enterEmail("lin@tavix.example");
  await signInAsColleague();
  await openScreen("studio.user.profile");
  await press(/^邮箱/);
  expect(visibleText()).toContain("完成");
});

it("keeps the latest position of a switch while the change is waiting to be saved", async () => {
  await openScreen("studio.user.message");
  const first = holdReplies("saveMessageSetting");
  for (const _ of ["off", "on"]) await press("日常沟通");
  const second = holdReplies("saveMessageSetting");
  await first();
  expect(isOn("日常沟通")).toBe(true);
  await second();
});

it("resets a switch after a refused save, and keeps its position after a lost reply", async () => {
  await openScreen("studio.user.message");
  expect(isOn("日常沟通")).toBe(true);
  refuseNextRequest("saveMessageSetting", "服务繁忙");
  await press("日常沟通");
  expect(messageText()).toBe("服务繁忙");
  expect(isOn("日常沟通")).toBe(true);
  loseNextReply("saveMessageSetting");
  await press("日常沟通");
  expect(messageText()).toBe(mayBeSaved);
  expect(isOn("日常沟通")).toBe(false);
  expect(adviser().noticeSetting.communication).toBe(0);
});

it("shows a message if a switch can't be changed, even if the platform gives no reason", async () => {
  loseNextReply("getMessageSetting");
  await openScreen("studio.user.message");
  refuseNextRequest("getMessageSetting", "");
  await press("日常沟通");
  expect(messageText()).toBe("服务器异常");
  expect(countSent("saveMessageSetting")).toBe(0);
});

it("offers the registration and the insurances once the network is back", async () => {
  loseNextReply("searchAdvistorAppConfig");
  loseNextReply("openAvailable");
  await openScreen("user.login");
  const links = /注册成为咨询顾问\n保险服务/;
  expect(visibleText()).not.toMatch(links);
  await goOnline();
  expect(visibleText()).toMatch(links);
});
