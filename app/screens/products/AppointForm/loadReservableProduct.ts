import { api, enumType } from "@/common";
import type { ApiResult } from "@/net/call";
import type { ConfiguredProductDetail } from "@/net/records/ConfiguredProduct";
import type { Id } from "@/net/records/Id";
import type { Product } from "@/net/records/Product";
import { refusedReply } from "@/net/refusedReply";

const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** A product of either family, as far as its reservation goes. */
export type ReservableProduct = Partial<Product> & Pick<ConfiguredProductDetail, "totalReservedAmount">;

export interface ProductToReserve {
  /** A classic product. */
  productId?: Id | null;
  /** 1 for the new template; without it the product counts as one of the older. */
  newTemplate?: number;
  /** A product with a layout of its own; `type` is 4 then. */
  productNo?: string | null;
  /** A value of `productFirstProperty`, or the category of the reservation that is changed. */
  type?: number;
}

const UNKNOWN = "产品信息获取失败";

/** Asks the call that knows the product. Without a record there is nothing to reserve. */
export async function loadReservableProduct(product: ProductToReserve): Promise<ApiResult<ReservableProduct>> {
  const { success, data, msg, code } = await ask(product);
  if (!success) return { success, code, msg: msg || UNKNOWN };
  return data ? { success, data } : refusedReply(UNKNOWN);
}

function ask({ productId, productNo, newTemplate, type }: ProductToReserve): Promise<ApiResult<ReservableProduct>> {
  if (type === INVEST_SERVICE_NEW) return api.getAppProductDetailTogether(productNo ?? "");
  const id = productId ?? "";
  return newTemplate === 1 ? api.getProductPage({ id }) : api.getProductDetail({ value: id });
}
