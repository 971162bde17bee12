import { isSameId } from "@/common/isSameId";
import { parseServerTime } from "@/common/serverTime";
import type { ChatMessage } from "@/net/records/ChatMessage";

/** A message of an open chat: from the history, received, or sent by this phone. */
export interface ChatRow extends ChatMessage {
  /** The text of a sent message until the platform has confirmed it. If the reply gets lost, the text identifies the platform's copy. */
  unconfirmedText?: string;
  /**
   * The time of the newest message above this one, by the platform's clock. Set for messages from this phone until the
   * platform's copy arrives, so that they keep their place even if the phone's clock is slow.
   */
  writtenAfter?: number;
}

const timeOf = ({ createTime = 0, writtenAfter = 0 }: ChatRow): number => Math.max(parseServerTime(createTime).getTime(), writtenAfter);

/** Returns true if `createTime` comes from the platform, and false if it comes from the phone's clock. */
const hasServerTime = ({ writtenAfter }: ChatRow): boolean => writtenAfter === undefined;

const isCopy = ({ msgText, fromUserId }: ChatRow, row: ChatRow): boolean =>
  row.unconfirmedText !== undefined && row.unconfirmedText === msgText && isSameId(row.fromUserId, fromUserId);

/** Returns a sent message with `random` and `createTime` of the platform's copy. */
const confirmed = (row: ChatRow, { random, createTime }: ChatRow): ChatRow => ({
  ...row,
  random,
  createTime,
  status: undefined,
  unconfirmedText: undefined,
  writtenAfter: undefined,
});

/** Returns the time of the newest message whose time comes from the platform, or 0. */
export function newestTime(rows: readonly ChatRow[]): number {
  const newest = rows.findLast(hasServerTime);
  return newest ? timeOf(newest) : 0;
}

/**
 * Adds a page of the history above the rows, and inserts the outgoing messages that aren't shown yet. Outgoing messages that
 * are older than the page stay out until an older page loads. If `isLast` is true, no older page exists, and they are
 * inserted now.
 */
export function withHistory(rows: readonly ChatRow[], page: readonly ChatRow[], outgoing: readonly ChatRow[], isLast: boolean): ChatRow[] {
  let waiting = outgoing.filter(({ id }) => !rows.some((row) => row.id === id));
  const settle = (message: ChatRow) => {
    const own = waiting.find((row) => isCopy(message, row) && timeOf(message) > row.writtenAfter!);
    waiting = waiting.filter((row) => row !== own);
    return own ? confirmed(own, message) : message;
  };
  const older = page.filter((message) => !rows.some(({ random }) => isSameId(random, message.random))).map(settle);
  const all = [...older, ...rows];
  for (const message of waiting) {
    const later = all.findIndex((row) => timeOf(row) > timeOf(message));
    if (later !== 0 || isLast) all.splice(later < 0 ? all.length : later, 0, message);
  }
  return all;
}

/**
 * Adds received messages in the platform's order. Skips all up to the last one that is already shown, because they may be
 * older than the loaded history.
 */
export function withNewer(rows: readonly ChatRow[], messages: readonly ChatRow[]): readonly ChatRow[] {
  const rowOf = (shown: readonly ChatRow[], message: ChatRow) =>
    shown.find(({ random }) => isSameId(random, message.random)) ?? shown.find((row) => isCopy(message, row));
  const first = 1 + messages.findLastIndex(({ random }) => rows.some((row) => hasServerTime(row) && isSameId(row.random, random)));
  return messages.slice(first).reduce((shown, message) => {
    const row = rowOf(shown, message);
    if (!row) return withNewest(shown, message);
    if (hasServerTime(row)) return shown;
    const others = shown.filter((other) => other !== row);
    return withNewest(others, confirmed(row, message));
  }, rows);
}

/** Inserts a message below all messages with the platform's time, but above those that were written on this phone later. */
function withNewest(rows: readonly ChatRow[], message: ChatRow): ChatRow[] {
  const before = rows.findLastIndex(hasServerTime);
  const later = rows.findIndex((row, index) => index > before && timeOf(row) > timeOf(message));
  return rows.toSpliced(later < 0 ? rows.length : later, 0, message);
}

/**
 * Updates a sent message. If the platform's copy arrived before the reply, the message has two rows, because only the reply
 * contains the `random` that identifies the copy. The two rows are then merged.
 */
export function withChanged(rows: readonly ChatRow[], message: ChatRow): ChatRow[] {
  const copy = rows.find(({ id, random }) => id !== message.id && isSameId(random, message.random));
  if (!copy) return rows.map((row) => (row.id === message.id ? message : row));
  return rows.filter(({ id }) => id !== message.id).map((row) => (row === copy ? confirmed(message, copy) : row));
}
