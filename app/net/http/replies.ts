import { isRecord } from "@/common/isRecord";
import type { ApiResult } from "../call";

/** The reply of a service, without its empty fields. */
export interface ServerReply {
  success?: boolean;
  code?: number;
  msg?: string;
  [field: string]: unknown;
}

/** The result of a call that got no usable reply. */
export interface Failure {
  success: false;
  msg: string;
}

/** The result of a request whose adviser is no longer signed in. */
export const notSignedIn = { success: false, msg: "未登录" } satisfies Failure;

/**
 * Removes the empty fields of a parsed body, so that the reply matches its type. The services send null for missing values,
 * and at the top level also empty texts. `isValueConfigured` is true if the enterprise has chosen the fields of `value`.
 * Throws if the body isn't an object.
 */
export function cleanReply(body: unknown, isValueConfigured = false): ServerReply {
  if (typeof body !== "object" || body === null) throw new Error();
  const reply = withoutGaps(body);
  if (Array.isArray(reply)) return reply as unknown as ServerReply;
  const fields = Object.fromEntries(Object.entries(reply).filter(([, value]) => value !== ""));
  return isValueConfigured ? { ...fields, value: withoutGaps((body as ServerReply).value ?? undefined, true) } : fields;
}

/** Matches the names of fields that must contain a list. Any other value in such a field counts as missing. */
const listName = /^(list|rows|prds|pdfs|videos|announcements|moduleContent)$|(List|VOs|Vos|Fields)$/;

/** Matches the names of fields that contain records whose fields the enterprise has chosen. */
const configuredName = /^(objContent|dataJson|moduleContent)$/;

/** A visitor's `rankChanged` stays, because null counts as 0 there. */
const isMissing = (name: string, value: unknown) =>
  (value === null && name !== "rankChanged") || (listName.test(name) && !Array.isArray(value));

/**
 * Removes missing fields from records, and missing entries from lists of records, because components can't draw them. Lists
 * of numbers keep their missing entries. If the enterprise has chosen a record's fields, all of them stay, because their names
 * say nothing about their values. Missing values are undefined there.
 */
function withoutGaps<Value>(value: Value, isConfigured = false): Value {
  if (Array.isArray(value)) {
    const isOfRecords = value.some(isRecord) || value.every((entry) => entry === null);
    return (isOfRecords ? value.filter(isRecord) : value).map((entry) => withoutGaps(entry, isConfigured)) as Value;
  }
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).flatMap(([name, inner]) => {
    if (isMissing(name, inner) && !isConfigured) return [];
    return [[name, isConfigured && inner === null ? undefined : withoutGaps(inner, configuredName.test(name))]];
  });
  return Object.fromEntries(fields) as Value;
}

export function failure(error: unknown): Failure {
  const msg = error instanceof Error ? error.message : "";
  return { success: false, msg: msg || "服务器出错,请稍后再试" };
}

/** Converts a reply of the form services or the gateway. A reply without a code has the right form already. */
export function toApiResult(reply: ServerReply): ApiResult {
  const { code, msg } = reply;
  if (code === undefined) return reply as unknown as ApiResult;
  if (code !== 0) return { success: false, msg, code };
  if (reply.rows === undefined) return { success: true, data: reply.value, msg, code };
  const { rows, results, tableHeaders } = reply;
  return { success: true, data: rows, results: results as number | undefined, tableHeaders, msg };
}
