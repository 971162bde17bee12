import { enumType } from "@/common/enumType";
import { isImgMsgText } from "@/common/objectUtils/chatTexts";
import type { AnswerRequest } from "../platform/AnswerRequest";
import type { Platform } from "../platform/Platform";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import { accountOf } from "../seed/accountOf";
import type { Chat, ChatLine } from "../seed/Chat";

/** Makes the caller leave the conversation. */
const NOT_A_MEMBER = 410045;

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

export function personBehind({ advisers, visitors, experts, enterprises }: State, account: string): ChatPerson | undefined {
  const entId = enterprises[0]!.id;
  const adviser = advisers.find((one) => accountOf(one) === account);
  if (adviser) return { account, name: adviser.name, picture: adviser.picture, adviserId: adviser.id, employeeId: adviser.id, entId };
  const visitor = visitors.find(({ chatAccount }) => chatAccount === account);
  if (visitor) return { account, name: visitor.nickName, picture: visitor.picture };
  const expert = experts.find((one) => one.account === account);
  return expert && { account, name: expert.name, picture: expert.picture, employeeId: expert.employeeId, entId };
}

const singleChat = ({ chats }: State, one: string, other: string): Chat | undefined =>
  chats.find(({ group, members }) => !group && members.includes(one) && members.includes(other));

/** The group of that id, for its members alone. */
export const groupWith = ({ chats }: State, account: string, groupId: unknown): Chat | undefined =>
  chats.find(({ id, group, members }) => group && id === groupId && members.includes(account));

/** Finds the chat of the two, or opens it. */
export function chatWith(state: State, one: string, other: string): Chat {
  const known = singleChat(state, one, other);
  if (known) return known;
  const chat: Chat = { id: `${one}-${other}`, members: [one, other], lines: [], readings: {} };
  state.chats.push(chat);
  return chat;
}

/** The conversation that a call is about. Whoever isn't in it is refused. */
export function chatOf({ state, adviser }: AnswerRequest, { toIdentifier, groupId }: { toIdentifier?: unknown; groupId?: unknown }): Chat {
  const account = accountOf(adviser);
  if (groupId) return groupWith(state, account, groupId) ?? refuse("群聊已解散，或您已不在群聊中", NOT_A_MEMBER);
  const partner = personBehind(state, String(toIdentifier));
  if (!partner || partner.account === account) return refuse("对方账号不存在，无法聊天", NOT_A_MEMBER);
  // Advisers may write to each other and to experts. A chat with a visitor is opened on the visitor's page.
  if (partner.employeeId) return chatWith(state, account, partner.account);
  return singleChat(state, account, partner.account) ?? refuse("您与对方还没有建立会话", NOT_A_MEMBER);
}

/** What others have written since the account's last reading. */
export const unreadOf = ({ lines, readings }: Chat, account: string): number =>
  lines.filter(({ id, from }) => from && from !== account && id > (readings[account] ?? 0)).length;

/** Of the newest line in any chat. */
export const lastLineId = ({ chats }: State): number => Math.max(...chats.map(({ lines }) => lines.at(-1)?.id ?? 0));

/** What somebody writes, or a notice. */
type NewLine = Omit<ChatLine, "id" | "time">;

/** Adds the lines and tells all members' phones of them at once. Answers the last one. */
export function say(platform: Platform, chat: Chat, ...lines: NewLine[]): ChatLine {
  for (const line of lines) chat.lines.push({ id: lastLineId(platform.state) + 1, time: Date.now(), ...line });
  tellMembers(platform, chat);
  for (const line of lines) pushToPartner(platform, chat, line);
  return chat.lines.at(-1)!;
}

/** What the service itself says in a chat. */
export const notice = (platform: Platform, chat: Chat, text: string): ChatLine => say(platform, chat, { text });

/** Says that there is news. The phones then ask for it. */
function tellMembers({ state, sessions, push }: Platform, { members }: Chat): void {
  const advisers = members.flatMap((account) => personBehind(state, account)?.adviserId ?? []);
  for (const { token } of advisers.flatMap((id) => sessions.of(id))) push.send(token, "ConversationRefresh", {});
}

/** Whoever hasn't the app before them learns of a single chat's message by a push. */
function pushToPartner({ state, sessions, push }: Platform, { members, group }: Chat, { from, text, picture }: NewLine): void {
  const writer = from && !group && personBehind(state, from);
  if (!writer) return;
  const partner = members.find((account) => account !== from);
  const adviserId = partner && personBehind(state, partner)?.adviserId;
  if (!adviserId) return;
  const content = `${writer.name}：${picture || isImgMsgText(text) ? "[图片]" : text}`;
  const extra = { noticeType: enumType.pushType.IM_MESSAGE, identifier: from, nickName: writer.name, content };
  for (const { token, isInBackground } of sessions.of(adviserId)) {
    if (isInBackground) push.send(token, "DidReceiveMessage", { extra });
  }
}
