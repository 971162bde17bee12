import { enumType } from "@/common/enumType";
import { messagePreview } from "@/components/IM/messagePreview";
import { approvedAdviser } from "../platform/approvedAdviser";
import type { Platform } from "../platform/Platform";
import type { Session } from "../platform/Sessions";
import type { State } from "../seed";
import type { Chat, ChatLine } from "../seed/Chat";
import { pagesAddress } from "../seed/chatLines";
import { lastLineId, personByAccount, singleChat, textFor } from "../selectors/chats";

/** Returns the chat between two accounts, and creates it if there is none. */
export function chatWith(state: State, one: string, other: string): Chat {
  const known = singleChat(state, one, other);
  if (known) return known;
  const chat: Chat = { id: `${one}-${other}`, members: [one, other], lines: [], lastReadIds: {} };
  state.chats.push(chat);
  return chat;
}

/** A message, or a notice if `from` is missing. */
type NewLine = Omit<ChatLine, "id" | "time">;

/** Adds the lines, notifies the phones of all members, and returns the last line. */
export function sendLines(platform: Platform, chat: Chat, ...lines: NewLine[]): ChatLine {
  for (const line of lines) chat.lines.push({ id: lastLineId(platform.state) + 1, time: Date.now(), ...line });
  notifyMembers(platform, chat);
  for (const line of lines) pushToPartner(platform, chat, line);
  return chat.lines.at(-1)!;
}

/** Adds a notice by the service itself, such as a change of the group's name. */
export const sendNotice = (platform: Platform, chat: Chat, text: string): ChatLine => sendLines(platform, chat, { text });

/** Sends no text: phones load the new lines when they receive this push. */
function notifyMembers(platform: Platform, { members }: Chat): void {
  for (const { token } of members.flatMap((account) => sessionsOf(platform, account))) platform.push.send(token, "ConversationRefresh", {});
}

/** Sends the message of a single chat as a push if the partner has the app in the background. */
function pushToPartner(platform: Platform, { members, group }: Chat, line: NewLine): void {
  const { from } = line;
  const writer = from && !group && personByAccount(platform.state, from);
  const partner = members.find((account) => account !== from);
  if (!writer || !partner) return;
  const words = messagePreview({ systemNotify: "normal", msgText: textFor(line, pagesAddress) });
  const extra = { noticeType: enumType.pushType.IM_MESSAGE, identifier: from, nickName: writer.name, content: `${writer.name}：${words}` };
  for (const { token, isInBackground } of sessionsOf(platform, partner)) {
    if (isInBackground) platform.push.send(token, "DidReceiveMessage", { extra });
  }
}

/** Returns the sessions of the account's adviser. Advisers who have left get no messages. */
function sessionsOf(platform: Platform, account: string): Session[] {
  const adviserId = personByAccount(platform.state, account)?.adviserId;
  return adviserId ? platform.sessions.ofAdviser(adviserId).filter(({ token }) => approvedAdviser(platform, token)) : [];
}
