import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { Id } from "@/net/records/Id";
import type { Product } from "@/net/records/Product";
import { orWithdrawn } from "../orWithdrawn";

export const loadOlderForm = async (id: Id): Promise<ApiResult<Product>> => orWithdrawn(await api.getProductDetail({ value: id }));
