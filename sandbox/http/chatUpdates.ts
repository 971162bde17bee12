import type { IncomingMessage, ServerResponse } from "node:http";
import { asNumber, asRecord } from "@/common/outsideValues";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import type { ImUpdateReply, ImConversationState, ImPerson } from "@/native/chat/ImUpdateReply";
import type { Platform } from "../platform/Platform";
import { Refusal } from "../platform/Refusal";
import type { Session } from "../platform/Sessions";
import { parseRecord } from "../protocols/requestParts";
import type { State } from "../seed";
import { accountOf } from "../seed/accountOf";
import type { Chat, ChatLine } from "../seed/Chat";
import { serviceAccount } from "../seed/chatLines";
import { chatsOf, conversationId, lastLineId, personByAccount, randomOfLine, textFor, unreadOf } from "../selectors/chats";
import { approvedSession } from "./approvedSession";
import { readMessage } from "./Message";
import type { Origins } from "./origins";
import { sendJson } from "./sendJson";

export const chatUpdatesPath = "/push/chats";

/**
 * A phone's first request returns the messages of the last minute, because a chat that is already open may have loaded its
 * history before these messages arrived.
 */
const FIRST_REQUEST_RANGE_MS = 60_000;

/** The adviser whose phone sends the request, and the address under which this phone reaches the enterprise's pages. */
interface Reader {
  account: string;
  pagesOrigin: string;
}

/** Sends what is new in an adviser's chats, and stores what the phone reports as read. */
export async function sendChatUpdates(
  platform: Platform,
  { pagesOrigin }: Origins,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const { body } = await readMessage(request);
  const session = approvedSession(platform, request, response);
  if (!session) return;
  try {
    sendJson(response, updatesFor(platform, session, parseRecord(body.toString()), pagesOrigin));
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    sendJson(response, { code: error.code, msg: error.message }, 400);
  }
}

function updatesFor({ state, push }: Platform, session: Session, sent: Record<string, unknown>, pagesOrigin: string): ImUpdateReply {
  const reader = { account: accountOf({ id: session.adviserId }), pagesOrigin };
  const chats = chatsOf(state, reader.account);
  session.isInBackground = sent.isInFront === false;
  const read = asRecord(sent.read) ?? {};
  const readNow = chats.filter((chat) => updateLastReadId(chat, reader.account, read));
  // Makes the adviser's other windows update their numbers of unread messages.
  if (readNow.length > 0) push.send(session.token, "ConversationRefresh", {});
  const after = asNumber(sent.after);
  const isNew = ({ id, time }: ChatLine) => (after === undefined ? time > Date.now() - FIRST_REQUEST_RANGE_MS : id > after);
  return {
    last: lastLineId(state),
    messages: newMessages(chats, isNew, reader),
    conversations: chats.map((chat) => conversationFor(chat, reader)),
    people: peopleIn(state, chats, pagesOrigin),
  };
}

/**
 * Stores the id of the last line that the account has read, and returns whether it has increased. It never decreases, and
 * never exceeds the id of the chat's last line.
 */
function updateLastReadId(chat: Chat, account: string, read: Record<string, unknown>): boolean {
  const before = chat.lastReadIds[account] ?? 0;
  const number = asNumber(read[conversationId(chat, account)]) ?? 0;
  const readUpTo = Math.max(before, Math.min(number, chat.lines.at(-1)!.id));
  chat.lastReadIds[account] = readUpTo;
  return readUpTo > before;
}

function conversationType({ group, members }: Chat): number {
  if (group) return 2;
  return members.includes(serviceAccount) ? 3 : 1;
}

function conversationFor(chat: Chat, reader: Reader): ImConversationState {
  const last = chat.lines.at(-1)!;
  return {
    conversationId: conversationId(chat, reader.account),
    conversationType: conversationType(chat),
    unreadNum: unreadOf(chat, reader.account),
    lastNumber: last.id,
    lastMessage: messageFor(chat, last, reader),
    groupName: chat.group?.name,
  };
}

/** Returns the new lines of all chats in the order in which they were written. */
const newMessages = (chats: Chat[], isNew: (line: ChatLine) => boolean, reader: Reader): ImNativeMessage[] =>
  chats
    .flatMap((chat) => chat.lines.filter(isNew).map((line) => ({ chat, line })))
    .toSorted((a, b) => a.line.id - b.line.id)
    .map(({ chat, line }) => messageFor(chat, line, reader));

function messageFor(chat: Chat, line: ChatLine, { account, pagesOrigin }: Reader): ImNativeMessage {
  const { from, time, isWithdrawn, picture, type = picture ? "Image" : "Text" } = line;
  const text = textFor(line, pagesOrigin);
  const groupId = chat.group && chat.id;
  return {
    isSelf: from === account,
    timestamp: time,
    sender: from ?? serviceAccount,
    // The text of a withdrawn message is no longer sent.
    msg: isWithdrawn ? [] : [{ type, content: text, data: text, groupId }],
    conversationType: conversationType(chat),
    conversationId: conversationId(chat, account),
    groupId,
    tMsgId: String(randomOfLine(line)),
    ...(isWithdrawn && { status: 6 }),
  };
}

/** Returns the members of the chats and everybody who has written in them, including former members. */
function peopleIn(state: State, chats: Chat[], pagesOrigin: string): ImPerson[] {
  const accounts = new Set(chats.flatMap(({ members, lines }) => [...members, ...lines.flatMap(({ from }) => from ?? [])]));
  return [...accounts].flatMap((account) => {
    const person = personByAccount(state, account);
    return person ? { identifier: account, nickname: person.name, faceURL: person.picture && pagesOrigin + person.picture } : [];
  });
}
