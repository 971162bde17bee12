import type { ApiResult } from "@/net/call";
import type { Product } from "@/net/records/Product";

const WITHDRAWN = 100006;

/** The server refuses to show a withdrawn product, or says nothing of it. For the product's page that is one that isn't published. */
export const orWithdrawn = (reply: ApiResult<Product>): ApiResult<Product> =>
  reply.code === WITHDRAWN || (reply.success && !reply.data) ? { success: true, data: {} as Product } : reply;
