import { md5Utils } from "@/common/md5Utils";
import { DeviceModule } from "@/native/DeviceModule";
import { account, type SignInDevice } from "./calls/account";
import { sendCall } from "./sendCall";

interface PasswordSignIn {
  mobile: string;
  /** The password as typed. */
  password: string;
  captcha?: string;
}

interface CodeSignIn {
  mobile: string;
  authCode: string;
}

export async function login(typed: PasswordSignIn) {
  const { mobile, password, captcha } = typed;
  const record = { mobile, password: md5Utils.hexMD5(password), captcha: captcha || undefined };
  return sendCall(account.login, { ...record, ...(await device()) });
}

export async function authCodeLogin(typed: CodeSignIn) {
  return sendCall(account.authCodeLogin, { ...typed, ...(await device()) });
}

/** Returns the data of the phone, which may have no push token. */
async function device(): Promise<SignInDevice> {
  const cid = await DeviceModule.getDeviceToken().catch(() => "");
  const did = await DeviceModule.getUniqueId();
  return { cid: cid || undefined, platform: "1", did: did || undefined };
}
