import { env } from "@/common/env";
import { signOutIfCurrent } from "./onSignedOut";
import { notSignedIn, replyOf, type ServerReply } from "./replies";
import { sendSave } from "./slowSaves";
import { unlessSignedOut } from "./unlessSignedOut";
import { withTimeout } from "./withTimeout";

const signInExpired = 1001;

/** What every request carries, uploads excepted. */
export function commonHeaders(): Record<string, string> {
  return {
    Accept: "application/json",
    "X-Requested-With": "XMLHttpRequest",
    "x-channel": "application",
    version: env.version,
  };
}

/** Sends a request that carries the token and reads its reply. Fails where none came that can be read. */
export function sendRequest(address: string, init: RequestInit, token: string | null, saves?: boolean): Promise<ServerReply> {
  return unlessSignedOut(sendAndRead(address, init, token, saves), token, notSignedIn);
}

async function sendAndRead(address: string, init: RequestInit, token: string | null, saves = false): Promise<ServerReply> {
  const givenUp = new AbortController();
  const send = () => fetch(address, { ...init, signal: givenUp.signal }).then(readBody);
  // What nobody waits for any longer isn't to arrive after all: the adviser may have sent it again.
  const reply = await (saves ? sendSave(send) : withTimeout(send())).finally(() => givenUp.abort());
  if (reply.nginxIntercept) return { success: false, msg: reply.msg };
  if (reply.code === signInExpired || reply.errorCode === signInExpired) {
    await signOutIfCurrent(token);
    return notSignedIn;
  }
  return reply;
}

/** Refusals up to 500 explain themselves in their body. */
async function readBody(response: Response): Promise<ServerReply> {
  if (response.status < 200 || response.status > 500) throw new Error(response.statusText);
  return replyOf(JSON.parse(await response.text()));
}
