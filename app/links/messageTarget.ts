import { safeParse } from "@/common/safeParse";
import type { SignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { MessageItem } from "@/net/calls/messages";
import { targetByMessageType } from "./targetByMessageType";

/** The screen that a message is about; nothing for one that only says something. */
export function messageTarget(message: MessageItem, context: SignedIn): ScreenToOpen | undefined {
  const params = safeParse.record(message.params) ?? {};
  return targetByMessageType[Number(message.remindType)]?.({ id: params.id, params }, context);
}
