import { api, enumType } from "@/common";
import type { ApiResult } from "@/net/call";
import type { ConfiguredProductDetail } from "@/net/records/ConfiguredProduct";
import type { Id } from "@/net/records/Id";
import type { Product } from "@/net/records/Product";
import { refusedReply } from "@/net/refusedReply";

const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** The fields of a classic or layout-configured product that the reservation form needs. */
export type ReservableProduct = Partial<Product> & Pick<ConfiguredProductDetail, "totalReservedAmount">;

export interface ProductToReserve {
  /** The id of a classic product. */
  productId?: Id | null;
  /** 1 for a product with the new template. All others have the older one. */
  newTemplate?: number;
  /** The number of a layout-configured product, whose `type` is 4. */
  productNo?: string | null;
  /** A value of `productFirstProperty`, or the category of the reservation to change. */
  type?: number;
}

const UNKNOWN = "产品信息获取失败";

/** Loads the product with the call for its family and template. A reply without a record counts as a failure. */
export async function loadReservableProduct(product: ProductToReserve): Promise<ApiResult<ReservableProduct>> {
  const { success, data, msg, code } = await requestProduct(product);
  if (!success) return { success, code, msg: msg || UNKNOWN };
  return data ? { success, data } : refusedReply(UNKNOWN);
}

function requestProduct({ productId, productNo, newTemplate, type }: ProductToReserve): Promise<ApiResult<ReservableProduct>> {
  if (type === INVEST_SERVICE_NEW) return api.getAppProductDetailTogether(productNo ?? "");
  const id = productId ?? "";
  return newTemplate === 1 ? api.getProductPage({ id }) : api.getProductDetail({ value: id });
}
