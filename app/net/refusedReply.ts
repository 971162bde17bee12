import type { ApiResult } from "./call";

/** Returns a reply as if the platform had refused the request. Without a `code` it would count as lost, and be retried. */
export const refusedReply = (msg?: string): ApiResult<never> => ({ success: false, code: 0, msg });
