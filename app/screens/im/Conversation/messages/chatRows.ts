import { DateX } from "@/common/DateX";
import { isSameId } from "@/common/isSameId";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { isCustomId } from "./customId";

/** A message of an open chat: from the history, from outside, or on its way from here. */
export interface ChatRow extends ChatMessage {
  /** What the platform was given and hasn't confirmed: it may have it all the same. */
  unconfirmedText?: string;
}

/** By how much a phone's clock may be ahead of the platform's. */
const CLOCK_ERROR_MS = 60_000;

const timeOf = ({ createTime = 0 }: ChatRow): number => new DateX(createTime).$timestamp;

/** The row that shows this very message, perhaps one whose reply never came. */
function rowOf(rows: readonly ChatRow[], message: ChatRow): ChatRow | undefined {
  const isUnconfirmed = (row: ChatRow) =>
    row.unconfirmedText === message.msgText &&
    isSameId(row.fromUserId, message.fromUserId) &&
    !(timeOf(message) < timeOf(row) - CLOCK_ERROR_MS);
  return rows.find(({ random }) => isSameId(random, message.random)) ?? rows.find(isUnconfirmed);
}

const confirmed = (row: ChatRow, { random }: ChatRow): ChatRow => ({ ...row, random, status: undefined, unconfirmedText: undefined });

/** Which of the messages are new, and the rows with what the others confirm. */
function sift(rows: readonly ChatRow[], messages: readonly ChatRow[]): { known: ChatRow[]; fresh: ChatRow[] } {
  let known = [...rows];
  const fresh: ChatRow[] = [];
  for (const message of messages) {
    const shown = rowOf([...known, ...fresh], message);
    if (!shown) fresh.push(message);
    else if (shown.unconfirmedText !== undefined) known = known.map((row) => (row === shown ? confirmed(row, message) : row));
  }
  return { known, fresh };
}

/** The newest page of the history, and among it what was sent from here and isn't known to have arrived. */
export function firstRows(page: readonly ChatRow[], outgoing: readonly ChatRow[]): ChatRow[] {
  const { known } = sift(outgoing, page);
  const rows = [...page];
  for (const message of known.filter(({ random }) => random === undefined)) {
    const later = rows.findIndex((row) => timeOf(row) > timeOf(message));
    rows.splice(later < 0 ? rows.length : later, 0, message);
  }
  return rows;
}

/** With the next page of the history on top. */
export function withOlder(rows: readonly ChatRow[], page: readonly ChatRow[]): ChatRow[] {
  const { known, fresh } = sift(rows, page);
  return [...fresh, ...known];
}

/**
 * With what has come from outside. A phone that was away for long also hears of some that are older than the page it has
 * opened with: what comes before a message of that page, and isn't in it, belongs to the next one.
 */
export function withNewer(rows: readonly ChatRow[], messages: readonly ChatRow[]): ChatRow[] {
  const history = rows.filter(({ id }) => !isCustomId(id));
  const lastOfPage = messages.findLastIndex((message) => history.some(({ random }) => isSameId(random, message.random)));
  const { known, fresh } = sift(rows, messages);
  return [...known, ...fresh.filter((message) => messages.indexOf(message) > lastOfPage)];
}

/** Something has become of a message that was sent from here. One that the history has brought meanwhile stays as it is. */
export const withChanged = (rows: readonly ChatRow[], message: ChatRow): ChatRow[] =>
  rows.map((row) => (row.id === message.id ? message : row));
