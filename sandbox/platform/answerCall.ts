/*
 * Takes a call from its arrival to a status and body, and keeps a record of it on the platform. A
 * prepared body is sent without running the call's own function. Otherwise the route's protocol
 * reads the message, the caller is checked, and a function from `answers` gives the payload, which
 * the call's reply form wraps.
 */
import { setTimeout as pause } from "node:timers/promises";
import { answers } from "../answers";
import type { Message } from "../http/Message";
import type { Origins } from "../http/origins";
import { protocolOf, protocols } from "../protocols";
import type { Platform, RequestRecord } from "./Platform";
import { publicCalls } from "./publicCalls";
import { Refusal, refusalCode } from "./Refusal";
import { BareReply, replyFormOf, undeclared } from "./replyForms";
import { RequestContext } from "./RequestContext";
import { findGatewayRoute, findRoute, isGateway, nameAt, valuesIn, type Route } from "./routes";

export interface Reply {
  status: number;
  /** A string is sent as it is, anything else as JSON. */
  body: unknown;
}

type Log = (line: string) => void;

/** Returns the prepared reply to a call if there is one. Otherwise calls the function for the call in `answers`. */
export async function answerCall(platform: Platform, message: Message, origins: Origins, log: Log): Promise<Reply> {
  const { method, path, url, headers, body } = message;
  const name = isGateway(path) ? interfaceName(body) : nameAt(path);
  const route = isGateway(path) ? findGatewayRoute(path, name) : findRoute(method, path);
  const time = Date.now();
  const protocol = protocolOf(message, route?.call);
  const record: RequestRecord = { protocol, name, path: url, headers, body: body.toString(), time, status: 0 };
  // The record is listed before the reply exists, so a delayed call is already visible with status
  // 0. The same object is completed below.
  platform.recordRequest(record);

  const prepared = platform.prepared.take(name);
  if (prepared?.delay) await pause(prepared.delay);
  // The key decides, not its value, so a prepared null is sent too. With only a status, such as
  // 503, the real function still runs and its body goes out with 503.
  const isReady = prepared !== undefined && "body" in prepared;
  const reply = isReady ? { status: 200, body: prepared.body } : await answer(platform, message, route, origins, log);
  const status = prepared?.status ?? reply.status;
  Object.assign(record, { status, answer: JSON.stringify(reply.body), duration: Date.now() - time });
  return { status, body: reply.body };
}

function interfaceName(body: Buffer): string {
  try {
    return String((JSON.parse(body.toString()) as { name?: unknown }).name);
  } catch {
    // A body that isn't JSON gets an empty name, so the call is still recorded.
    return "";
  }
}

async function answer(platform: Platform, message: Message, route: Route | undefined, origins: Origins, log: Log): Promise<Reply> {
  if (!route) return { status: 404, body: undeclared };
  const { call, names } = route;
  const form = replyFormOf(call);
  try {
    const parsedRequest = await protocols[call.transport].read(message, platform, call);
    const request = new RequestContext(platform, origins, parsedRequest);
    // One public name among the route's names is enough to skip the check. Otherwise a refusal is
    // thrown here and caught below.
    if (!names.some((name) => publicCalls.has(name))) request.expectApproved();
    const answerer = names.map((name) => answers[name]).find(Boolean);
    if (!answerer) {
      log(`Nobody answers ${names.join(", ")} yet: an empty reply went out.`);
      return { status: 200, body: form.empty(parsedRequest.page !== undefined) };
    }
    // Values from the path come last, so they replace sent fields with the same name.
    const payload = await answerer({ ...parsedRequest.sent, ...valuesIn(message.path, route) }, request);
    return { status: 200, body: payload instanceof BareReply ? payload.body : form.success(payload) };
  } catch (error) {
    // A refusal is a normal reply with status 200, and its code is in the body. Other errors are
    // logged and give 500.
    if (error instanceof Refusal) return { status: 200, body: form.refusal(error.message, error.code) };
    log(`${names.join(", ")} failed: ${error instanceof Error ? error.stack : error}`);
    return { status: 500, body: form.refusal("服务器异常", refusalCode.failed) };
  }
}
