import { beforeTimeOut } from "./beforeTimeOut";
import { signOutIfCurrent } from "./onSignedOut";

/** A service's answer as it came. */
export interface ServerReply {
  success?: boolean;
  code?: number | null;
  msg?: string;
  [field: string]: unknown;
}

const signInExpired = 1001;

/** Sends a request that carries the token and reads its reply. Fails where none came that can be read. */
export async function exchange(address: string, init: RequestInit, token: string | null): Promise<ServerReply> {
  const reply = await beforeTimeOut(fetch(address, init).then(readBody));
  if (reply.nginxIntercept) return { success: false, msg: reply.msg };
  if (reply.code === signInExpired || reply.errorCode === signInExpired) {
    await signOutIfCurrent(token);
    return { success: false, msg: "未登录" };
  }
  return reply;
}

/** Refusals up to 500 explain themselves in their body. */
async function readBody(response: Response): Promise<ServerReply> {
  if (response.status < 200 || response.status > 500) throw new Error(response.statusText);
  const reply: unknown = JSON.parse(await response.text());
  if (typeof reply !== "object" || reply === null) throw new Error();
  return reply as ServerReply;
}
