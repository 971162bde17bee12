import { MAX_CHAT_TEXT_LENGTH } from "@/common/MAX_CHAT_TEXT_LENGTH";
import { imgMsgText } from "@/common/objectUtils/chatTexts";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import { accountOf } from "../seed/accountOf";
import type { Chat, ChatLine } from "../seed/Chat";
import { pagesAddress } from "../seed/chatLines";

/** Whoever stands behind an account. */
export interface ChatPerson {
  account: string;
  name: string;
  /** A path of the sandbox's own, or empty. */
  picture: string;
  adviserId?: number;
  /** Of advisers and experts: by these the groups know them. */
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

/** The group of that id, for its members alone. */
export const groupWith = ({ chats }: State, account: string, groupId: unknown): Chat | undefined =>
  chats.find(({ id, group, members }) => group && id === groupId && members.includes(account));

export const chatsOf = ({ chats }: State, account: string): Chat[] =>
  chats.filter(({ members, lines }) => members.includes(account) && lines.length > 0);

/** How the account's phone knows the chat: by the partner, or by the group's id. */
export const conversationId = ({ id, group, members }: Chat, account: string): string =>
  group ? id : members.find((member) => member !== account)!;

/** What others have written since the account's last reading. */
export const unreadOf = ({ lines, readings }: Chat, account: string): number =>
  lines.filter(({ id, from }) => from && from !== account && id > (readings[account] ?? 0)).length;

/** Of the newest line in any chat. */
export const lastLineId = ({ chats }: State): number => Math.max(...chats.map(({ lines }) => lines.at(-1)?.id ?? 0));

/** The message's id for phones: that of a notice ends in 0, no other does. */
export const randomOfLine = ({ id, from }: ChatLine): number => id * 10 + (from ? 1 : 0);

/** A text as it is kept, if it can be. Whoever writes it reaches the enterprise's pages by an address that others may not. */
export function storedText(text: string, pages: string): string {
  if (text.length > MAX_CHAT_TEXT_LENGTH) refuse(`消息不能超过${MAX_CHAT_TEXT_LENGTH}字`);
  return text.replaceAll(pages, pagesAddress);
}

/** A line's text as somebody reads it. */
export function textFor({ text, type, picture }: Pick<ChatLine, "text" | "type" | "picture">, pages: string): string {
  if (picture) return imgMsgText(pages + picture);
  return type === "Audio" ? "[音频]" : text.replaceAll(pagesAddress, pages);
}
