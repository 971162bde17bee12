import type { ImAnswer, ImNewsConversation, ImPerson, ImQuestion } from "./ImNews";
import { readImAnswer } from "./readImAnswer";

/** What the phone knows of an adviser's chats. */
export interface ImMemory {
  conversations: ImNewsConversation[];
  people: ImPerson[];
  /** Up to which message everything has been passed on. */
  last?: number;
  /** What has been read since the last answer: the `lastNumber` of each conversation by its id. */
  read: Record<string, number>;
  /** Read before anything was known of them. */
  readEarly: string[];
}

export const BLANK_MEMORY: ImMemory = { conversations: [], people: [], read: {}, readEarly: [] };

export const questionOf = ({ last, read }: ImMemory, isInFront: boolean): ImQuestion => ({ after: last, read, isInFront });

/** An answer takes the place of what was known, except for what was read before anything was. */
export function withAnswer({ readEarly }: ImMemory, { last, conversations, people }: ImAnswer): ImMemory {
  return withReadings({ ...BLANK_MEMORY, last, conversations, people }, readEarly);
}

export const withReadings = (memory: ImMemory, conversationIds: string[]): ImMemory => conversationIds.reduce(withReading, memory);

export function withReading(memory: ImMemory, conversationId: string): ImMemory {
  if (memory.last === undefined) memory = { ...memory, readEarly: [...memory.readEarly, conversationId] };
  const known = memory.conversations.find((one) => one.conversationId === conversationId);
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

/** The memory as one text, with the account that it belongs to. */
export const textOfMemory = (account: string, { conversations, people, last, read }: ImMemory): string =>
  JSON.stringify({ account, conversations, people, last, read });

/** Nothing when the text is another account's, or can't be read. */
export function memoryOfText(account: string, text: string | null): ImMemory | undefined {
  try {
    const kept = JSON.parse(text ?? "null") as { account?: unknown; read?: Record<string, number> } | null;
    const known = kept?.account === account ? readImAnswer(kept) : undefined;
    return known && { ...BLANK_MEMORY, last: known.last, conversations: known.conversations, people: known.people, read: kept?.read ?? {} };
  } catch {
    return undefined;
  }
}
