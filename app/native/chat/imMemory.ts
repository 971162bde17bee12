import type { ImUpdateReply, ImConversationState, ImPerson, ImUpdateRequest } from "./ImUpdateReply";
import { readUpdateReply } from "./readUpdateReply";

/** The data of an adviser's chats that is stored on the phone. */
export interface ImMemory {
  account?: string;
  conversations: ImConversationState[];
  people: ImPerson[];
  /** The `last` of the latest reply. Missing until there is one. */
  last?: number;
  /** The conversations that were read since the latest reply: their `lastNumber` by id, or 0 if it isn't known yet. */
  read: Record<string, number>;
}

export const BLANK_MEMORY: ImMemory = { conversations: [], people: [], read: {} };

export const updateRequest = ({ last, read }: ImMemory, isInFront: boolean): ImUpdateRequest => ({ after: last, read, isInFront });

/** Replaces the data with that of a reply. Conversations that were read before the first reply stay marked as read. */
export function withReply({ account, last: before, read }: ImMemory, { last, conversations, people }: ImUpdateReply): ImMemory {
  const memory = { account, last, conversations, people, read: {} };
  return before === undefined ? markAllAsRead(memory, read) : memory;
}

export const markAllAsRead = (memory: ImMemory, read: ImMemory["read"]): ImMemory => Object.keys(read).reduce(markAsRead, memory);

export function markAsRead(memory: ImMemory, conversationId: string): ImMemory {
  const known = memory.conversations.find((one) => one.conversationId === conversationId);
  if (!known && memory.last === undefined) return { ...memory, read: { ...memory.read, [conversationId]: 0 } };
  if (!known?.unreadNum) return memory;
  const conversations = memory.conversations.map((one) => (one === known ? { ...one, unreadNum: 0 } : one));
  return { ...memory, conversations, read: { ...memory.read, [conversationId]: known.lastNumber } };
}

export function withoutConversation(memory: ImMemory, conversationId: string): ImMemory {
  return { ...memory, conversations: memory.conversations.filter((one) => one.conversationId !== conversationId) };
}

/** Returns whether a screen that shows conversations has to be updated. */
export function hasChanged(before: ImMemory, after: ImMemory): boolean {
  const shown = ({ last, conversations, people }: ImMemory) => JSON.stringify([last === undefined, conversations, people]);
  return shown(before) !== shown(after);
}

/** Reads the stored JSON. Returns undefined if it belongs to another account or is damaged. */
export function parseMemory(account: string, text: string | null): ImMemory | undefined {
  try {
    const kept = JSON.parse(text ?? "null") as Partial<ImMemory> | null;
    const known = kept?.account === account ? readUpdateReply(kept) : undefined;
    return known && { ...withReply({ ...BLANK_MEMORY, account }, known), read: kept?.read ?? {} };
  } catch {
    return undefined;
  }
}
