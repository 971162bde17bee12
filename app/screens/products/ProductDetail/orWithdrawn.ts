import type { ApiResult } from "@/net/call";
import { WITHDRAWN } from "@/net/calls/products";
import type { Product } from "@/net/records/Product";

/** The server refuses to show a withdrawn product, or says nothing of it. For the product's page that is one that isn't published. */
export const orWithdrawn = (reply: ApiResult<Product>): ApiResult<Product> =>
  reply.code === WITHDRAWN || (reply.success && !reply.data) ? { success: true, data: {} as Product } : reply;
