import { asId } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";

interface CustomerRef {
  /** External data that may have any type. */
  id?: unknown;
}

/** Returns the screen for a customer, or undefined without their id. */
export function customerTarget(customer: CustomerRef, { user, token }: MaybeSignedIn): ScreenToOpen | undefined {
  const id = asId(customer.id);
  return id === undefined
    ? undefined
    : screenToOpen(screenName.INVESTOR_DETAIL, { title: "客户信息", investor: { ...customer, id }, user, token });
}
