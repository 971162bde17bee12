import { expect, it, onTestFinished } from "vitest";
import { env } from "@/common/env";
import { navigation } from "@/navigation/navigation";
import { pressBack } from "@/navigation/pressBack";
import { entStorage } from "@/storage/entStorage";
import { userStorage } from "@/storage/userStorage";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { example } from "@sandbox/seed/examples";
import { signIn } from "../look/signIn";
import { countSent, fill, holdReplies, messageText, openScreen, press, visibleText } from "./app";
import { settle } from "./settle";

/** Signs out the adviser, and signs in another one on the same phone. */
async function handOverPhone(): Promise<void> {
  navigation.closeAll();
  await store.dispatch(globalActions.userActions.logoutSuccess());
  await signIn(example.colleague.mobile);
}

it("doesn't send the second half of a save with the next adviser's token", async () => {
  await openScreen("investor.add@clue");
  await fill("手机号码", "13800138001");
  await press(/^客户来源/);
  await press("自有资源");
  const deliver = holdReplies("addConsumerRequest");
  await press("完成");
  expect(countSent("addConsumerRequest")).toBe(1);
  await handOverPhone();
  await deliver();
  expect(countSent("mergeMarketingClue")).toBe(0);
});

it("doesn't save a waiting change in the next adviser's settings", async () => {
  await openScreen("studio.user.profile");
  await press(/消息/);
  const deliver = holdReplies("saveMessageSetting");
  await press("日常沟通");
  await press("震动提醒");
  await handOverPhone();
  await deliver();
  expect(countSent("saveMessageSetting")).toBe(1);
});

it("shows no message of the previous adviser's screen, which remains visible for a moment", async () => {
  for (const [screen, call] of [
    ["leads.poster.produce", "getParentId"],
    ["studio.share", "qrCodePic"],
  ] as const) {
    holdReplies(call);
    await openScreen(screen);
    await handOverPhone();
    await settle();
    expect(messageText()).toBe("");
    expect(document.querySelector("[role=alertdialog]")).toBeNull();
  }
});

it("shows no error about pending queries of the sign-in form when the adviser signs in", async () => {
  for (const name of ["checkVersion", "searchAdvistorAppConfig", "login"] as const) holdReplies(name);
  await openScreen("user.login");
  await fill("手机号", example.colleague.mobile);
  await fill("密码", example.password);
  await press(/已阅读并同意/);
  await press("登录");
  expect(countSent("login")).toBe(1);
  expect(messageText()).toBe("");
});

it("signs out the adviser and changes the server when the enterprise changes", async () => {
  const { baseService, baseH5 } = env.kro;
  const addresses = { domainAddr: baseService.replace("localhost", "127.0.0.1"), investorAddr: baseH5 };
  await entStorage.push({ shortCode: "TAVIX2", shortBy: "天维家族办公室", ...addresses } as Parameters<typeof entStorage.push>[0]);
  await openScreen("user.enterprise.code");
  await press("确定");
  expect(visibleText()).toContain("登录");
  expect(env.kro.baseService).toBe(addresses.domainAddr);
  expect(await userStorage.getUser()).toBeNull();
  // Goes back to the choice of the enterprise while signed in, as advisers under review can.
  await signIn(example.colleague.mobile);
  env.isPlexa = true;
  onTestFinished(() => void (env.isPlexa = false));
  pressBack();
  await settle();
  expect(env.kro.baseService).toBe(baseService);
  expect(await userStorage.getUser()).toBeNull();
});
