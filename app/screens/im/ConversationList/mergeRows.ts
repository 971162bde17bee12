import type { ImConversation } from "@/net/records/ImConversation";

/** Returns the old rows with the newly loaded ones added or replaced, newest first. Conversations without a message are last. */
export function mergeRows(old: readonly ImConversation[], loaded: readonly ImConversation[]): ImConversation[] {
  const byId = new Map([...old, ...loaded].map((row) => [row.conversationId, row]));
  return [...byId.values()].toSorted((a, b) => (b.time ?? 0) - (a.time ?? 0));
}
