import { env } from "@/common/env";
import { signOutIfCurrent } from "./onSignedOut";
import { notSignedIn, cleanReply, type ServerReply } from "./replies";
import { sendSave } from "./slowSaves";
import { unlessSignedOut } from "./unlessSignedOut";
import { withTimeout } from "./withTimeout";

const signInExpired = 1001;

/** The headers of every request, except uploads. */
export function commonHeaders(): Record<string, string> {
  return {
    Accept: "application/json",
    "X-Requested-With": "XMLHttpRequest",
    "x-channel": "application",
    version: env.version,
  };
}

export interface RequestOptions {
  /** True for a call that is declared with `saves`. */
  saves?: boolean;
  /** True if the enterprise has chosen the fields of the reply's `value`, so that none of them may be removed. */
  isValueConfigured?: boolean;
}

/** Sends a request and returns its reply. Rejects if no reply comes, or if it can't be read. */
export function sendRequest(address: string, init: RequestInit, token: string | null, options: RequestOptions): Promise<ServerReply> {
  return unlessSignedOut(sendAndRead(address, init, token, options), token, notSignedIn);
}

async function sendAndRead(address: string, init: RequestInit, token: string | null, options: RequestOptions): Promise<ServerReply> {
  const { saves, isValueConfigured } = options;
  const controller = new AbortController();
  const send = async () => readBody(await fetch(address, { ...init, signal: controller.signal }), isValueConfigured);
  // Aborts a request that has timed out. Otherwise it might still arrive after the adviser has sent it again.
  const reply = await (saves ? sendSave(send) : withTimeout(send())).finally(() => controller.abort());
  if (reply.nginxIntercept) return { success: false, msg: reply.msg };
  if (reply.code === signInExpired || reply.errorCode === signInExpired) {
    await signOutIfCurrent(token);
    return notSignedIn;
  }
  return reply;
}

/** Accepts any status from 200 to 500, because the services also send refusals with their messages in this range. */
async function readBody(response: Response, isValueConfigured?: boolean): Promise<ServerReply> {
  if (response.status < 200 || response.status > 500) throw new Error(response.statusText);
  return cleanReply(JSON.parse(await response.text()), isValueConfigured);
}
