import { api } from "@/common";
import { isFund } from "@/common/productItemModel/ProductFields";
import type { ApiResult } from "@/net/call";
import type { Id } from "@/net/records/Id";
import type { NetValue } from "@/net/records/NetValue";
import type { Product } from "@/net/records/Product";
import { orWithdrawn } from "../orWithdrawn";

export interface NewFormProduct extends Product {
  /** Of funds alone, the newest first. */
  netValues?: NetValue[];
}

/** A fund whose net values can't be had is shown without them. */
export async function loadNewForm(id: Id): Promise<ApiResult<NewFormProduct>> {
  const reply = orWithdrawn(await api.getProductPage({ id }));
  if (!reply.data || !isFund(reply.data)) return reply;
  const { data: history } = await api.getHistoryNetValue({ value: id });
  return { ...reply, data: { ...reply.data, netValues: history?.list ?? [] } };
}
