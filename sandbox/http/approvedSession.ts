import type { IncomingMessage, ServerResponse } from "node:http";
import { approvedAdviser } from "../platform/approvedAdviser";
import type { Platform } from "../platform/Platform";
import { notApproved, refusalCode } from "../platform/Refusal";
import type { Session } from "../platform/Sessions";
import { bearerOf } from "../protocols/requestParts";
import { sendJson } from "./sendJson";

/** Returns the sign-in of the approved adviser who sent the request. If there is none, sends an error and returns undefined. */
export function approvedSession(platform: Platform, { headers }: IncomingMessage, response: ServerResponse): Session | undefined {
  const token = bearerOf(headers);
  const session = platform.sessions.find(token);
  if (!session) sendJson(response, { code: refusalCode.deadToken, msg: "未登录" }, 401);
  else if (!approvedAdviser(platform, token)) sendJson(response, { msg: notApproved }, 403);
  else return session;
  return undefined;
}
