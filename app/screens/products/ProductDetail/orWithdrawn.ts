import type { ApiResult } from "@/net/call";

const WITHDRAWN = 100006;

/** The server refuses to show a withdrawn product. For the product's page that is an answer like others: one without a record. */
export const orWithdrawn = <Data>(reply: ApiResult<Data>): ApiResult<Data> => (reply.code === WITHDRAWN ? { success: true } : reply);
