import { safeParse } from "@/common/safeParse";
import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";

interface CustomerRef {
  /** From outside it may be anything. */
  id?: unknown;
}

/** The screen that shows a customer; nothing without their id. */
export function customerTarget(customer: CustomerRef, { user, token }: MaybeSignedIn): ScreenToOpen | undefined {
  const id = safeParse.id(customer.id);
  return id === undefined
    ? undefined
    : screenToOpen(screenName.INVESTOR_DETAIL, { title: "客户信息", investor: { ...customer, id }, user, token });
}
