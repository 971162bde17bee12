import type { ImConversation } from "@/net/records/ImConversation";

/** Lays what was read now over the rows that are there, the newest first. Who has said nothing yet comes last. */
export function mergeRows(held: readonly ImConversation[], read: readonly ImConversation[]): ImConversation[] {
  const byId = new Map([...held, ...read].map((row) => [row.conversationId, row]));
  return [...byId.values()].toSorted((a, b) => (b.time ?? 0) - (a.time ?? 0));
}
