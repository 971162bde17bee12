import { enumType } from "@/common/enumType";
import type { account as calls } from "@/net/calls/account";
import { refuse } from "../platform/Refusal";
import { BareReply } from "../platform/replyForms";
import type { RequestContext } from "../platform/RequestContext";
import { newAdviser, type Adviser } from "../seed/advisers";
import { agreementOf } from "../seed/agreement";
import { nextId } from "../seed/nextId";
import { isApproved } from "../selectors/advisers";
import { expectEmail } from "./adviser/expectEmail";
import { userRecord } from "./adviser/userRecord";
import { answersFor } from "./answersFor";

const { FIND_PASSWORD, REGISTER, UPDATE_MOBILE_CONFIRM_OLD_PHONE, UPDATE_MOBILE_CONFIRM_NEW_PHONE, SMSCODE_LOGIN } = enumType.sendCodeType;

/** MD5 digest of an empty text. */
const emptyPassword = "d41d8cd98f00b204e9800998ecf8427e";

export const account = answersFor<typeof calls>({
  login({ mobile = "", password, captcha, did }, request) {
    const { verification } = request.platform;
    if (verification.needsCaptcha(mobile)) {
      if (!captcha) return captchaFirst("请输入图文验证码", mobile, request);
      if (!verification.redeemCaptcha(mobile, captcha)) refuse("图文验证码错误或已过期");
    }
    const adviser = adviserBy(mobile, request);
    if (adviser && adviser.password === password) {
      verification.resetWrongPasswords(mobile);
      return signIn(adviser, did, request);
    }
    verification.countWrongPassword(mobile);
    if (verification.needsCaptcha(mobile) && !captcha) return captchaFirst("手机号或密码错误", mobile, request);
    return refuse("手机号或密码错误");
  },

  authCodeLogin({ mobile = "", authCode, did }, request) {
    proveMobile(mobile, SMSCODE_LOGIN, authCode, request);
    return signIn(adviserBy(mobile, request) ?? refuse("该手机号尚未注册"), did, request);
  },

  register({ mobile = "", password = "", authCode }, request) {
    expectPassword(password);
    expectFree(mobile, request);
    proveMobile(mobile, REGISTER, authCode, request);
    const { state } = request;
    state.advisers.push(newAdviser(nextId(state, "advisers"), mobile, password, Date.now()));
  },

  getGraphicCode: ({ value = "" }, { platform }) => platform.verification.newCaptcha(value).captcha,

  captchaByUuid: (_sent, { platform }) => platform.verification.newCaptcha(),

  sendCheckCode({ mobile = "", type, uuid, captCha }, request) {
    const { verification } = request.platform;
    const purpose = Number(type);
    if (!/^1\d{10}$/.test(mobile)) refuse("请输入正确的手机号");
    if (purpose === UPDATE_MOBILE_CONFIRM_OLD_PHONE && mobile !== request.adviser.mobile) refuse("该手机号不是您当前的手机号");
    // Changing the number needs no captcha, because the adviser is signed in.
    const isSignedIn = purpose === UPDATE_MOBILE_CONFIRM_OLD_PHONE || (purpose === UPDATE_MOBILE_CONFIRM_NEW_PHONE && request.adviser);
    if (!isSignedIn && !verification.redeemCaptcha(uuid, captCha)) refuse("图文验证码错误或已过期");
    if (purpose === REGISTER || purpose === UPDATE_MOBILE_CONFIRM_NEW_PHONE) expectFree(mobile, request);
    if ((purpose === FIND_PASSWORD || purpose === SMSCODE_LOGIN) && !adviserBy(mobile, request)) refuse("该手机号尚未注册");
    verification.sendSms(mobile, purpose);
  },

  checkAuthCode({ mobile = "", type, authCode }, { platform }) {
    if (!platform.verification.checkSmsCode(mobile, Number(type), authCode)) refuse("短信验证码错误或已过期");
  },

  findPassword({ mobile = "", password = "" }, request) {
    expectPassword(password);
    const adviser = adviserBy(mobile, request) ?? refuse("该手机号尚未注册");
    if (!request.platform.verification.redeemPassedCheck(mobile, FIND_PASSWORD)) refuse("请先验证手机号");
    adviser.password = password;
    request.platform.verification.resetWrongPasswords(mobile);
  },

  changePassword({ password = "", oldPassword }, { adviser }) {
    expectPassword(password);
    if (adviser.password !== oldPassword) refuse("原密码错误");
    adviser.password = password;
  },

  changeMobile({ mobile = "", authCode }, request) {
    const { adviser, platform } = request;
    expectFree(mobile, request);
    if (!platform.verification.checkSmsCode(mobile, UPDATE_MOBILE_CONFIRM_NEW_PHONE, authCode)) refuse("短信验证码错误或已过期");
    if (!platform.verification.redeemPassedCheck(adviser.mobile, UPDATE_MOBILE_CONFIRM_OLD_PHONE)) refuse("请先验证当前手机号");
    platform.verification.redeemPassedCheck(mobile, UPDATE_MOBILE_CONFIRM_NEW_PHONE);
    adviser.mobile = mobile;
  },

  updateEmail({ value = "" }, { adviser }) {
    adviser.email = expectEmail(value);
  },

  idAuth({ name = "", documentNo = "" }, { caller }) {
    if (!name.trim()) refuse("请输入真实姓名");
    if (!/^\d{17}[\dX]$/i.test(documentNo)) refuse("请输入正确的身份证号");
    const { APPLY, FAILED } = enumType.independentAdviserStatus;
    const { status, identified } = caller;
    // An approved adviser may send the same name again, because the app repeats a form to which it has received no reply.
    if (identified && isApproved(caller) && caller.name !== name.trim()) refuse("您已通过实名认证，不能修改姓名");
    // The form of a refused adviser is a new application. All others keep their status, which may already be an approval.
    Object.assign(caller, { name: name.trim(), identified: true, status: status === FAILED ? APPLY : status });
  },

  getAgreementDetail: (_sent, { enterprise }) => ({ content: agreementOf(enterprise) }),

  checkVersion: (_sent, { origins }) => ({ version: "3.2.7", status: 0, appurl: origins.appOrigin, forcemsg: [], suggestmsg: [] }),

  logout(_sent, { platform, session }) {
    if (session) platform.sessions.signOut(session.token);
  },

  async uploadHeadPortrait(_sent, request) {
    const { adviser, files } = request;
    adviser.picture = await request.storePicture(files[0] ?? refuse("请上传图片"), "avatar");
    return request.picture(adviser.picture);
  },
});

function adviserBy(mobile: string, { state }: RequestContext): Adviser | undefined {
  return state.advisers.find((adviser) => adviser.mobile === mobile);
}

function signIn(adviser: Adviser, device: string | undefined, request: RequestContext) {
  const { token } = request.platform.sessions.signIn(adviser.id, device);
  adviser.usesApp = true;
  return { ...userRecord(adviser, token, request), enterpriseIntruduction: request.enterprise.introduction };
}

/** The reply has no `code`. If it had one, the app would ignore the captcha. */
function captchaFirst(msg: string, mobile: string, { platform }: RequestContext): BareReply {
  return new BareReply({ success: false, msg, data: { captcha: platform.verification.newCaptcha(mobile).captcha } });
}

function proveMobile(mobile: string, purpose: number, code: unknown, { platform }: RequestContext): void {
  if (!platform.verification.checkSmsCode(mobile, purpose, code)) refuse("短信验证码错误或已过期");
  platform.verification.redeemPassedCheck(mobile, purpose);
}

function expectFree(mobile: string, request: RequestContext): void {
  if (adviserBy(mobile, request)) refuse("该手机号已注册");
}

function expectPassword(digest: string): void {
  if (!/^[\da-f]{32}$/.test(digest) || digest === emptyPassword) refuse("请输入密码");
}
