import type { IncomingHttpHeaders } from "node:http";
import { isRecord } from "@/common/isRecord";
import type { Message } from "../http/Message";
import { refusalCode, refuse } from "../platform/Refusal";
import type { Question } from "./Protocol";

export const malformed = () => refuse("请求格式有误", refusalCode.malformed);

export function recordOf(text: string | null | undefined): Record<string, unknown> {
  let value: unknown;
  try {
    value = JSON.parse(text ?? "");
  } catch {
    malformed();
  }
  return isRecord(value) ? value : malformed();
}

/** Each protocol sends its body under one content type, written just so. */
export function expectType({ headers }: Message, type: "form" | "json"): void {
  const expected = { form: "application/x-www-form-urlencoded", json: "application/json" }[type];
  if (!headers["content-type"]?.startsWith(expected)) malformed();
}

/** The scheme's first letter is small in some protocols. */
export function bearerOf({ authorization = "" }: IncomingHttpHeaders): string {
  return /^bearer (.*)$/i.exec(authorization)?.[1] ?? "";
}

export function expectChannel({ headers }: Message): void {
  if (headers["servicechannel"] !== "KRO") refuse("未知的服务渠道", refusalCode.unknownKey);
}

/** Whichever names the service has for it: `pageNo` counts from 1, `start` too, `page` from 0. */
export function pageOf(sent: Record<string, unknown>): Question["page"] {
  const size = Number(sent.pageSize ?? sent.limit);
  const number = Number(sent.pageNo ?? sent.start ?? Number(sent.page ?? 0) + 1);
  return size > 0 && number >= 1 ? { number, size } : undefined;
}

/** The marketing service goes by `page`, whatever stands beside it. */
export function marketingPageOf({ pageNo, ...sent }: Record<string, unknown>): Question["page"] {
  return pageOf(sent.page === undefined ? { pageNo, ...sent } : sent);
}
