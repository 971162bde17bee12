import { md5Utils } from "@/common/md5Utils";
import type { User } from "@/common/User";
import { multipart, saves, v1, type ApiResult, type FilePart, type NoParams, type WithToken } from "../call";
import { ownRecordCalls } from "./adviser";

/** `password` is the MD5 digest of the password. Only `changePassword` takes the password as typed. */
interface NewPassword {
  mobile: string;
  password: string;
}

/** The data of the phone that both sign-in calls send. */
export interface SignInDevice {
  /** The push device token. */
  cid?: string;
  platform: "1";
  /** The id of the device. */
  did?: string;
}

/**
 * The signed-in adviser. After a refused password, the reply may contain `captcha` instead: a picture for the next attempt,
 * as Base64 PNG.
 */
export type SignInData = Partial<User> & { enterpriseIntruduction?: string; captcha?: string };

export interface VersionInfo {
  version: string;
  /** 3 if the adviser has to update the app. */
  status: number;
  appurl: string;
  forcemsg?: string[];
  suggestmsg?: string[];
}

interface CodeRequest {
  mobile: string;
  /** A value of `sendCodeType`. */
  type: number | string;
  uuid?: string;
  captCha?: string;
}

interface CodeCheck {
  mobile: string;
  type: number | string;
  authCode: string;
}

export const account = {
  login: v1<NewPassword & { captcha?: string } & SignInDevice, SignInData>("/advisor/login.json", { token: false }),
  authCodeLogin: v1<{ mobile: string; authCode: string } & SignInDevice, SignInData>("/advisor/authCodeLogin.json", { token: false }),
  register: saves(v1<NewPassword & { authCode: string }>("/advisor/register.json")),
  /** `value` is the mobile number. Returns a picture as Base64 PNG. */
  getGraphicCode: v1<{ value: string }, string>("/common/captcha.json"),
  captchaByUuid: v1<NoParams, { uuid: string; captcha: string }>("/common/captchaByUuid.json", { token: false }),
  sendCheckCode: v1<CodeRequest>("/common/sendCheckCode.json"),
  checkAuthCode: v1<CodeCheck>("/common/checkAuthCode.json"),
  findPassword: saves(v1<NewPassword>("/advisor/findPassword.json")),
  /** Takes both passwords as typed, and sends their digests. */
  changePassword: saves(
    v1<NewPassword & { oldPassword: string }>("/advisor/changePassword.json", {
      record: (typed) => ({ ...typed, password: md5Utils.hexMD5(typed.password), oldPassword: md5Utils.hexMD5(typed.oldPassword) }),
    }),
  ),
  changeMobile: saves(v1<{ mobile: string; authCode: string }>("/advisor/changeMobile.json"), ...ownRecordCalls),
  updateEmail: saves(v1<{ value: string }>("/advisor/updateEmail.json"), ...ownRecordCalls),
  idAuth: saves(v1<{ name: string; documentNo: string } & WithToken>("/advisor/idAuth.json"), "getMyInfo"),
  /** `value` 1 is the registration agreement; `content` is HTML. */
  getAgreementDetail: v1<{ value: number }, { content: string }>("/common/agreement/detail.json"),
  checkVersion: v1<NoParams, VersionInfo>("/common/versionAndroid.json"),
  logout: v1<NoParams>("/advisor/logout.json"),
  /** Returns the address of the new picture. */
  uploadHeadPortrait: saves(
    multipart<[pictures: FilePart[]], ApiResult<string>>("/advisor/uploadIcon.json", {
      signType: "none",
      record: () => ({}),
    }),
    ...ownRecordCalls,
    "getRankList",
    "getRankMessage",
    "getInvestorDetailPath",
    "getNewAddPath",
    "chatgroupMember",
  ),
};
