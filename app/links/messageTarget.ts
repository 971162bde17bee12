import { untrusted } from "@/common/untrusted";
import type { SignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { MessageItem } from "@/net/calls/messages";
import { happeningTargets } from "./happeningTargets";

/** The screen that a message is about; nothing for one that only says something. */
export function messageTarget(message: MessageItem, context: SignedIn): ScreenToOpen | undefined {
  const params = untrusted.record(message.params) ?? {};
  return happeningTargets[Number(message.remindType)]?.({ id: params.id, params }, context);
}
