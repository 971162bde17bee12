import type { ApiResult } from "./call";

/**
 * Returns the reply that a call would get if the platform refused it. Without a `code`, the reply would count as lost, and
 * the request would be repeated.
 */
export const refusedReply = (msg?: string): ApiResult<never> => ({ success: false, code: 0, msg });
