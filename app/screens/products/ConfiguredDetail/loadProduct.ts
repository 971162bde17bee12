/*
 * Decides whether an adviser may see a product page, in two requests that run one after the other.
 * The first asks for visibility, and the product is requested only after a yes. A lost reply comes
 * back as a failure, whereas an answered refusal is a success that carries the message to show
 * instead of the page.
 */
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { isReplyLost } from "@/net/normalizeReply";
import type { ConfiguredProductDetail } from "@/net/records/ConfiguredProduct";
import { dependsOn } from "@/net/sourceCalls";

const RELEASED = 1;

/** `unavailableReason` is the message that replaces the page if the product is hidden from the adviser or has been withdrawn. */
export type LoadedProduct =
  | { product: ConfiguredProductDetail; unavailableReason?: undefined }
  | { product?: undefined; unavailableReason: string };

export async function loadProduct(no: string): Promise<ApiResult<LoadedProduct>> {
  dependsOn("getAppProductDetailTogether");
  const visibility = await api.getProductVisibleStatus(no);
  if (isReplyLost(visibility)) return { success: false, msg: visibility.msg };
  if (!visibility.success || !visibility.data) return { success: true, data: { unavailableReason: "内容不可见" } };
  const { data: product, ...reply } = await api.getAppProductDetailTogether(no);
  if (isReplyLost(reply)) return reply;
  // A product without a `releaseStatus`, or an answered request that failed, counts as withdrawn
  // too.
  const isReleased = reply.success && product?.releaseStatus === RELEASED;
  return { success: true, data: isReleased ? { product } : { unavailableReason: "产品已失效" } };
}
