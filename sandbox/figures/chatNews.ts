import { LONGEST_CHAT_TEXT } from "@/common/LONGEST_CHAT_TEXT";
import { imgMsgText } from "@/common/objectUtils/chatTexts";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import type { ImNewsConversation, ImPerson } from "@/native/chat/ImNews";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { Chat, ChatLine } from "../seed/Chat";
import { pagesAddress, serviceAccount } from "../seed/talk";
import { personBehind, unreadOf } from "./chats";

/** Whose phone asks, and by which address it reaches the enterprise's pages. */
export interface Reader {
  account: string;
  pages: string;
}

/** The message's id for phones: that of a notice ends in 0, no other does. */
export const randomOfLine = ({ id, from }: ChatLine): number => id * 10 + (from ? 1 : 0);

/** A text as it is kept, if it can be. Whoever writes it reaches the enterprise's pages by an address that others may not. */
export function storedText(text: string, pages: string): string {
  if (text.length > LONGEST_CHAT_TEXT) refuse(`消息不能超过${LONGEST_CHAT_TEXT}字`);
  return text.replaceAll(pages, pagesAddress);
}

/** A line's text as somebody reads it. */
export function textFor({ text, type, picture }: Pick<ChatLine, "text" | "type" | "picture">, pages: string): string {
  if (picture) return imgMsgText(pages + picture);
  return type === "Audio" ? "[音频]" : text.replaceAll(pagesAddress, pages);
}

export const chatsOf = ({ chats }: State, account: string): Chat[] =>
  chats.filter(({ members, lines }) => members.includes(account) && lines.length > 0);

/** How the account's phone knows the chat: by the partner, or by the group's id. */
export const conversationId = ({ id, group, members }: Chat, account: string): string =>
  group ? id : members.find((member) => member !== account)!;

function conversationType({ group, members }: Chat): number {
  if (group) return 2;
  return members.includes(serviceAccount) ? 3 : 1;
}

export function conversationFor(chat: Chat, reader: Reader): ImNewsConversation {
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

/** The chats' new lines, in their order. */
export const newMessages = (chats: Chat[], isNew: (line: ChatLine) => boolean, reader: Reader): ImNativeMessage[] =>
  chats
    .flatMap((chat) => chat.lines.filter(isNew).map((line) => ({ chat, line })))
    .toSorted((a, b) => a.line.id - b.line.id)
    .map(({ chat, line }) => messageFor(chat, line, reader));

function messageFor(chat: Chat, line: ChatLine, { account, pages }: Reader): ImNativeMessage {
  const { from, time, isWithdrawn, picture, type = picture ? "Image" : "Text" } = line;
  const text = textFor(line, pages);
  const groupId = chat.group && chat.id;
  return {
    isSelf: from === account,
    timestamp: time,
    sender: from ?? serviceAccount,
    // Nobody reads any longer what was withdrawn.
    msg: isWithdrawn ? [] : [{ type, content: text, data: text, groupId }],
    conversationType: conversationType(chat),
    conversationId: conversationId(chat, account),
    groupId,
    tMsgId: String(randomOfLine(line)),
    ...(isWithdrawn && { status: 6 }),
  };
}

/** Members and writers, also those who have left. */
export function peopleIn(state: State, chats: Chat[], pages: string): ImPerson[] {
  const accounts = new Set(chats.flatMap(({ members, lines }) => [...members, ...lines.flatMap(({ from }) => from ?? [])]));
  return [...accounts].flatMap((account) => {
    const person = personBehind(state, account);
    return person ? { identifier: account, nickname: person.name, faceURL: person.picture && pages + person.picture } : [];
  });
}
