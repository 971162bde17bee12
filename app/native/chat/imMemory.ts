import type { ImUpdateReply, ImNewsConversation, ImPerson, ImUpdateRequest } from "./ImUpdateReply";
import { readImAnswer } from "./readImAnswer";

/** What the phone knows of an adviser's chats. */
export interface ImMemory {
  /** Whose chats these are. */
  account?: string;
  conversations: ImNewsConversation[];
  people: ImPerson[];
  /** Up to which message everything has been passed on. Missing until the platform has answered. */
  last?: number;
  /** What has been read since the last answer: the `lastNumber` of each conversation by its id, 0 where that isn't known yet. */
  read: Record<string, number>;
}

export const BLANK_MEMORY: ImMemory = { conversations: [], people: [], read: {} };

export const questionOf = ({ last, read }: ImMemory, isInFront: boolean): ImUpdateRequest => ({ after: last, read, isInFront });

/** An answer takes the place of what was known, except for what was read before anything was. */
export function withAnswer({ account, last: before, read }: ImMemory, { last, conversations, people }: ImUpdateReply): ImMemory {
  const memory = { account, last, conversations, people, read: {} };
  return before === undefined ? withReadings(memory, read) : memory;
}

export const withReadings = (memory: ImMemory, read: ImMemory["read"]): ImMemory => Object.keys(read).reduce(withReading, memory);

export function withReading(memory: ImMemory, conversationId: string): ImMemory {
  const known = memory.conversations.find((one) => one.conversationId === conversationId);
  if (!known && memory.last === undefined) return { ...memory, read: { ...memory.read, [conversationId]: 0 } };
  if (!known?.unreadNum) return memory;
  const conversations = memory.conversations.map((one) => (one === known ? { ...one, unreadNum: 0 } : one));
  return { ...memory, conversations, read: { ...memory.read, [conversationId]: known.lastNumber } };
}

export function withoutConversation(memory: ImMemory, conversationId: string): ImMemory {
  return { ...memory, conversations: memory.conversations.filter((one) => one.conversationId !== conversationId) };
}

/** Whether a screen that shows conversations has anything new to show. */
export function hasNews(before: ImMemory, after: ImMemory): boolean {
  const shown = ({ last, conversations, people }: ImMemory) => JSON.stringify([last === undefined, conversations, people]);
  return shown(before) !== shown(after);
}

/** The memory that was kept as JSON text. Nothing when it is another account's, or can't be read. */
export function memoryOfText(account: string, text: string | null): ImMemory | undefined {
  try {
    const kept = JSON.parse(text ?? "null") as Partial<ImMemory> | null;
    const known = kept?.account === account ? readImAnswer(kept) : undefined;
    return known && { ...withAnswer({ ...BLANK_MEMORY, account }, known), read: kept?.read ?? {} };
  } catch {
    return undefined;
  }
}
