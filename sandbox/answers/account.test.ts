// @vitest-environment node
import { beforeEach, describe, expect, it } from "vitest";
import { enumType } from "@/common/enumType";
import { md5 } from "../platform/md5";
import { Platform } from "../platform/Platform";
import { BareReply } from "../platform/replyForms";
import { RequestContext } from "../platform/RequestContext";
import type { Session } from "../platform/Sessions";
import { example } from "../seed/examples";
import { account } from "./account";

const { REGISTER, FIND_PASSWORD, SMSCODE_LOGIN, UPDATE_MOBILE_CONFIRM_OLD_PHONE, UPDATE_MOBILE_CONFIRM_NEW_PHONE } = enumType.sendCodeType;
const { mobile } = example.adviser;
const newMobile = "13800199999";
const origins = { appOrigin: "http://localhost:1", pagesOrigin: "http://localhost:2", requested: "http://localhost:1" };

let platform: Platform;
let session: Session | undefined;

beforeEach(() => {
  platform = new Platform();
  session = undefined;
});

type Name = keyof typeof account;
type SentTo<N extends Name> = Parameters<NonNullable<(typeof account)[N]>>[0];

/** Sends a call as the adviser who signed in last. */
async function ask<N extends Name>(name: N, sent: SentTo<N>): Promise<unknown> {
  const answer = account[name] as (sent: SentTo<N>, request: RequestContext) => unknown;
  return answer(sent, new RequestContext(platform, origins, { session, sent: {} }));
}

async function signIn(typed = example.password as string, captcha?: string, did = "phone") {
  const reply = await ask("login", { mobile, password: md5(typed), captcha, did });
  if (!(reply instanceof BareReply)) session = platform.sessions.find((reply as { token: string }).token);
  return reply;
}

/** Returns the last code that was sent, by SMS or as a captcha. */
const lastSent = () => ({ code: "", captcha: "", ...platform.verification.outbox.at(-1) });

async function smsCode(to: string, type: number): Promise<string> {
  const { uuid } = (await ask("captchaByUuid", {})) as { uuid: string };
  await ask("sendCheckCode", { mobile: to, type, uuid, captCha: lastSent().captcha });
  return lastSent().code;
}

describe("sign-in by password", () => {
  it("requires a captcha from the third wrong password on, and sends it in a reply without a code", async () => {
    await expect(signIn("wrong")).rejects.toThrow("手机号或密码错误");
    await expect(signIn("wrong")).rejects.toThrow("手机号或密码错误");
    const third = (await signIn("wrong")) as BareReply;
    expect(third.body).toEqual({ success: false, msg: "手机号或密码错误", data: { captcha: expect.stringMatching(/^iVBOR/) } });

    const { captcha } = lastSent();
    expect(await signIn()).toBeInstanceOf(BareReply);
    await expect(signIn(example.password, captcha)).rejects.toThrow("图文验证码错误或已过期");
    await ask("getGraphicCode", { value: mobile });
    expect(await signIn(example.password, lastSent().captcha)).toMatchObject({ id: example.adviser.id });
  });

  it("ends the adviser's earlier sign-in", async () => {
    await signIn();
    const first = session!.token;
    await signIn(example.password, undefined, "another phone");
    expect(platform.sessions.find(first)).toBeUndefined();
    expect(() => platform.sessions.authenticate(first)).toThrow("未登录");
  });
});

it("signs in by SMS code, once for each code", async () => {
  const authCode = await smsCode(mobile, SMSCODE_LOGIN);
  await expect(ask("authCodeLogin", { mobile, authCode: "0" })).rejects.toThrow("短信验证码错误或已过期");
  expect(await ask("authCodeLogin", { mobile, authCode })).toMatchObject({ id: example.adviser.id });
  await expect(ask("authCodeLogin", { mobile, authCode })).rejects.toThrow("短信验证码错误或已过期");
});

it("registers a mobile number once, for an adviser who has yet to be authenticated", async () => {
  const password = md5("secret1");
  await ask("register", { mobile: newMobile, password, authCode: await smsCode(newMobile, REGISTER) });
  const user = await ask("login", { mobile: newMobile, password });
  expect(user).toMatchObject({ status: 0, identifiedAuth: 0, independent: true, customerNum: 0 });
  await expect(smsCode(newMobile, REGISTER)).rejects.toThrow("该手机号已注册");
});

it("keeps an approval that comes before or between the adviser's identity forms, and lets only refused advisers apply again", async () => {
  const { APPLY, SUCCESS, FAILED } = enumType.independentAdviserStatus;
  const password = md5("secret1");
  await ask("register", { mobile: newMobile, password, authCode: await smsCode(newMobile, REGISTER) });
  const signedIn = (await ask("login", { mobile: newMobile, password })) as { token: string };
  session = platform.sessions.find(signedIn.token);
  const adviser = platform.state.advisers.at(-1)!;
  const identify = (name: string) => ask("idAuth", { name, documentNo: "310101198503122466" });
  for (const [status, after] of [
    [APPLY, APPLY],
    [FAILED, APPLY],
    [SUCCESS, SUCCESS],
    [SUCCESS, SUCCESS],
  ]) {
    adviser.status = status!;
    await identify("沈文");
    expect([adviser.status, adviser.identified]).toEqual([after, true]);
  }
  await expect(identify("沈武")).rejects.toThrow("不能修改姓名");
});

it("sets a forgotten password only after the code was checked, and once", async () => {
  const password = md5("secret1");
  await expect(ask("findPassword", { mobile, password })).rejects.toThrow("请先验证手机号");
  const authCode = await smsCode(mobile, FIND_PASSWORD);
  await ask("checkAuthCode", { mobile, type: FIND_PASSWORD, authCode });
  await ask("findPassword", { mobile, password });
  await expect(ask("findPassword", { mobile, password })).rejects.toThrow("请先验证手机号");
  expect(await signIn("secret1")).toMatchObject({ id: example.adviser.id });
});

it("changes the mobile number after both numbers were confirmed", async () => {
  await signIn();
  const [oldPhone, newPhone] = [UPDATE_MOBILE_CONFIRM_OLD_PHONE, UPDATE_MOBILE_CONFIRM_NEW_PHONE];
  const change = async () => ask("changeMobile", { mobile: newMobile, authCode: await smsCode(newMobile, newPhone) });
  await expect(change()).rejects.toThrow("请先验证当前手机号");
  await ask("checkAuthCode", { mobile, type: oldPhone, authCode: await smsCode(mobile, oldPhone) });
  await change();
  expect(await ask("login", { mobile: newMobile, password: md5(example.password) })).toMatchObject({ mobile: newMobile });
});

it("refuses empty passwords, which arrive as a digest", async () => {
  await signIn();
  await expect(ask("changePassword", { mobile, password: md5(""), oldPassword: md5(example.password) })).rejects.toThrow("请输入密码");
});
