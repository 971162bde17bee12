import type { ApiResult } from "../call";
import type { ServerReply } from "./exchange";

/** The form and gateway services' answer as callers see it. One without a code has been dealt with before. */
export function toApiResult(reply: ServerReply): ApiResult {
  const { code, msg } = reply;
  if (code == null) return reply as unknown as ApiResult;
  if (code !== 0) return { success: false, msg, code };
  if (reply.rows == null) return { success: true, data: reply.value, msg, code };
  const { rows, results, tableHeaders } = reply;
  return { success: true, data: rows, results: results as number | undefined, tableHeaders, msg };
}
