import { MAX_CHAT_TEXT_LENGTH } from "@/common/MAX_CHAT_TEXT_LENGTH";
import { imgMsgText } from "@/common/objectUtils/chatTexts";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import { accountOf } from "../seed/accountOf";
import type { Chat, ChatLine } from "../seed/Chat";
import { pagesAddress } from "../seed/chatLines";

/** The person who uses a chat account. */
export interface ChatPerson {
  account: string;
  name: string;
  /** Path of the picture, or empty. */
  picture: string;
  adviserId?: number;
  /** Groups identify advisers and experts by `employeeId` and `entId`. Visitors have neither. */
  employeeId?: number;
  entId?: number;
}

export function personByAccount({ advisers, visitors, experts, enterprises }: State, account: string): ChatPerson | undefined {
  const entId = enterprises[0]!.id;
  const adviser = advisers.find((one) => accountOf(one) === account);
  if (adviser) return { account, name: adviser.name, picture: adviser.picture, adviserId: adviser.id, employeeId: adviser.id, entId };
  const visitor = visitors.find(({ chatAccount }) => chatAccount === account);
  if (visitor) return { account, name: visitor.nickName, picture: visitor.picture };
  const expert = experts.find((one) => one.account === account);
  return expert && { account, name: expert.name, picture: expert.picture, employeeId: expert.employeeId, entId };
}

export const singleChat = ({ chats }: State, one: string, other: string): Chat | undefined =>
  chats.find(({ group, members }) => !group && members.includes(one) && members.includes(other));

/** Returns a group if the account is one of its members. */
export const groupWith = ({ chats }: State, account: string, groupId: unknown): Chat | undefined =>
  chats.find(({ id, group, members }) => group && id === groupId && members.includes(account));

export const chatsOf = ({ chats }: State, account: string): Chat[] =>
  chats.filter(({ members, lines }) => members.includes(account) && lines.length > 0);

/** Returns the id of the chat on the account's phone: the partner's account, or the group's id. */
export const conversationId = ({ id, group, members }: Chat, account: string): string =>
  group ? id : members.find((member) => member !== account)!;

/** Counts the lines that others have written since the account last read the chat. */
export const unreadOf = ({ lines, lastReadIds }: Chat, account: string): number =>
  lines.filter(({ id, from }) => from && from !== account && id > (lastReadIds[account] ?? 0)).length;

/** Returns the id of the newest line in all chats. */
export const lastLineId = ({ chats }: State): number => Math.max(...chats.map(({ lines }) => lines.at(-1)?.id ?? 0));

/** Returns the number by which phones identify a message. It ends in 0 for notices only, by which the app recognises them. */
export const randomOfLine = ({ id, from }: ChatLine): number => id * 10 + (from ? 1 : 0);

/**
 * Checks a text and prepares it for storage. The address of the enterprise's pages is replaced with a neutral one, because
 * it can differ between the writer and the readers.
 */
export function storedText(text: string, pagesOrigin: string): string {
  if (text.length > MAX_CHAT_TEXT_LENGTH) refuse(`消息不能超过${MAX_CHAT_TEXT_LENGTH}字`);
  return text.replaceAll(pagesOrigin, pagesAddress);
}

/** Returns the text of a line for a reader. `pagesOrigin` is the reader's address of the enterprise's pages. */
export function textFor({ text, type, picture }: Pick<ChatLine, "text" | "type" | "picture">, pagesOrigin: string): string {
  if (picture) return imgMsgText(pagesOrigin + picture);
  return type === "Audio" ? "[音频]" : text.replaceAll(pagesAddress, pagesOrigin);
}
