import { asRecord } from "@/common/outsideValues";
import type { SignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { MessageItem } from "@/net/calls/messages";
import { targetByMessageType } from "./targetByMessageType";

/** Returns the screen for a message, or undefined if there is nothing to open. */
export function messageTarget(message: MessageItem, context: SignedIn): ScreenToOpen | undefined {
  const params = asRecord(message.params) ?? {};
  return targetByMessageType[Number(message.remindType)]?.({ id: params.id, params }, context);
}
