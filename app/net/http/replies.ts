import { isRecord } from "@/common/isRecord";
import type { ApiResult } from "../call";

/** A service's answer as it came, without the fields that it left empty. */
export interface ServerReply {
  success?: boolean;
  code?: number;
  msg?: string;
  [field: string]: unknown;
}

/** What a call answers when no usable reply came. */
export interface Failure {
  success: false;
  msg: string;
}

/** The result of a request whose adviser is no longer signed in. */
export const notSignedIn = { success: false, msg: "未登录" } satisfies Failure;

/**
 * Reads a body. The services write null where they have nothing to say, around a payload also an empty text: to
 * callers such a field is missing, as its type says. Fails for what is no record.
 */
export function replyOf(body: unknown): ServerReply {
  if (typeof body !== "object" || body === null) throw new Error();
  const reply = withoutGaps(body);
  return Array.isArray(reply)
    ? (reply as unknown as ServerReply)
    : Object.fromEntries(Object.entries(reply).filter(([, value]) => value !== ""));
}

/** The platform names its lists so. Whatever else stands there counts as missing. */
const listName = /^(list|rows|prds|pdfs|videos|announcements|moduleContent)$|(List|VOs|Vos|Fields)$/;

const isMissing = (name: string, value: unknown) => value === null || (listName.test(name) && !Array.isArray(value));

/** In a list of records nothing else counts: whoever draws them would stumble over an empty place. A series of numbers may have gaps. */
function withoutGaps<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    const isOfRecords = value.some(isRecord) || value.every((entry) => entry === null);
    return (isOfRecords ? value.filter(isRecord) : value).map(withoutGaps) as Value;
  }
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).filter(([name, inner]) => !isMissing(name, inner));
  return Object.fromEntries(fields.map(([name, inner]) => [name, withoutGaps(inner)])) as Value;
}

export function failure(error: unknown): Failure {
  const msg = error instanceof Error ? error.message : "";
  return { success: false, msg: msg || "服务器出错,请稍后再试" };
}

/** The form and gateway services' answer as callers see it. One without a code has been dealt with before. */
export function toApiResult(reply: ServerReply): ApiResult {
  const { code, msg } = reply;
  if (code === undefined) return reply as unknown as ApiResult;
  if (code !== 0) return { success: false, msg, code };
  if (reply.rows === undefined) return { success: true, data: reply.value, msg, code };
  const { rows, results, tableHeaders } = reply;
  return { success: true, data: rows, results: results as number | undefined, tableHeaders, msg };
}
