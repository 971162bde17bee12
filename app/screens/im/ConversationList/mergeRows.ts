import type { ImConversation } from "@/net/records/ImConversation";

/** Returns the old rows with the newly loaded ones added or replaced, newest first. Conversations without a message are last. */
export function mergeRows(held: readonly ImConversation[], read: readonly ImConversation[]): ImConversation[] {
  const byId = new Map([...held, ...read].map((row) => [row.conversationId, row]));
  return [...byId.values()].toSorted((a, b) => (b.time ?? 0) - (a.time ?? 0));
}
