import type { IncomingHttpHeaders } from "node:http";
import { isRecord } from "@/common/isRecord";
import type { Message } from "../http/Message";
import { refusalCode, refuse } from "../platform/Refusal";
import type { ParsedRequest } from "./Protocol";

export const refuseMalformed = () => refuse("请求格式有误", refusalCode.malformed);

export function parseRecord(text: string | null | undefined): Record<string, unknown> {
  let value: unknown;
  try {
    value = JSON.parse(text ?? "");
  } catch {
    refuseMalformed();
  }
  return isRecord(value) ? value : refuseMalformed();
}

/** Refuses a request unless it has the content type of its protocol. */
export function expectType({ headers }: Message, type: "form" | "json"): void {
  const expected = { form: "application/x-www-form-urlencoded", json: "application/json" }[type];
  if (!headers["content-type"]?.startsWith(expected)) refuseMalformed();
}

/** Returns the token. Some protocols write "bearer" in lower case. */
export function bearerOf({ authorization = "" }: IncomingHttpHeaders): string {
  return /^bearer (.*)$/i.exec(authorization)?.[1] ?? "";
}

export function expectChannel({ headers }: Message): void {
  if (headers["servicechannel"] !== "KRO") refuse("未知的服务渠道", refusalCode.unknownKey);
}

/** Reads the page's number and size, which have several names: `pageNo` and `start` count from 1, `page` from 0. */
export function readPaging(sent: Record<string, unknown>): ParsedRequest["page"] {
  const size = Number(sent.pageSize ?? sent.limit);
  const number = Number(sent.pageNo ?? sent.start ?? Number(sent.page ?? 0) + 1);
  return size > 0 && number >= 1 ? { number, size } : undefined;
}

/** The marketing service uses `page`, even if there is a `pageNo` as well. */
export function readMarketingPaging({ pageNo, ...sent }: Record<string, unknown>): ParsedRequest["page"] {
  return readPaging(sent.page === undefined ? { pageNo, ...sent } : sent);
}
