import type { ClueMessage } from "@/net/records/Clue";

/** Whether a message is among these that wasn't there before. What was kept then may also be a single id, or nothing. */
export function hasUnseen(messages: readonly ClueMessage[], seen: unknown): boolean {
  const ids = Array.isArray(seen) ? seen : [seen];
  return messages.some(({ id }) => !ids.includes(id));
}
