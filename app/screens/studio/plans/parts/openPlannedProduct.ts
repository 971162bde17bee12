import { api } from "@/common";
import { classicTarget } from "@/links/productTarget";
import type { Id } from "@/net/records/Id";
import { withFallbackMessage } from "@/net/withMessage";
import type { Screen } from "@/uiKit";

interface PlannedProduct {
  id: Id;
  name: string;
  newTemplate?: number;
}

/** Opens a product of a plan. First checks whether the adviser may see the product. */
export async function openPlannedProduct(screen: Screen, product: PlannedProduct): Promise<void> {
  const { success } = await screen.callServer(withFallbackMessage(api.checkAssetsPrd, "没有相关权限"), { value: product.id });
  if (success && screen.isInFront) screen.openTarget(classicTarget(product, screen.signedIn));
}
