/*
 * Adds up the unread numbers of the listed conversations. Without a sign-in, the list has the
 * `code` -1 and the total is 0.
 */
import { ImModule } from "./ImModule";

interface ConversationList {
  code: number;
  Data?: ({ conversationId: string; conversationType: number } | null)[];
}

/** Returns the number of unread instant messages. */
export async function countUnread(): Promise<number> {
  const { code, Data = [] } = JSON.parse(await ImModule.getConversationList()) as ConversationList;
  let total = 0;
  for (const conversation of code === 0 ? Data : []) {
    // A null entry matches no conversation and adds 0.
    total += await ImModule.getUnreadNum({ conversationId: conversation?.conversationId, type: conversation?.conversationType });
  }
  return total;
}
