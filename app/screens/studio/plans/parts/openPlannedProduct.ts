import { api } from "@/common";
import { classicTarget } from "@/links/productTarget";
import type { ByValue, Id } from "@/net/records/Id";
import type { Screen } from "@/uiKit";

interface PlannedProduct {
  id: Id;
  name: string;
  newTemplate?: number;
}

/** Plans may hold products that the adviser can't see, or not any more. */
export async function openPlannedProduct(screen: Screen, product: PlannedProduct): Promise<void> {
  const { success } = await screen.askServer(checkProduct, { value: product.id });
  if (success) screen.follow(classicTarget(product, { user: screen.state.user ?? null, token: screen.token }));
}

async function checkProduct(product: ByValue) {
  const { success, msg } = await api.checkAssetsPrd(product);
  return { success, msg: msg || "没有相关权限" };
}
