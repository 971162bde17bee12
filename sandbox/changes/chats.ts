import { enumType } from "@/common/enumType";
import { messageWords } from "@/components/IM/messageWords";
import { lastLineId, personByAccount, singleChat, textFor } from "../figures/chats";
import { approvedAdviser } from "../platform/approvedAdviser";
import type { Platform } from "../platform/Platform";
import type { Session } from "../platform/Sessions";
import type { State } from "../seed";
import type { Chat, ChatLine } from "../seed/Chat";
import { pagesAddress } from "../seed/chatLines";

/** Finds the chat of the two, or opens it. */
export function chatWith(state: State, one: string, other: string): Chat {
  const known = singleChat(state, one, other);
  if (known) return known;
  const chat: Chat = { id: `${one}-${other}`, members: [one, other], lines: [], readings: {} };
  state.chats.push(chat);
  return chat;
}

/** What somebody writes, or a notice. */
type NewLine = Omit<ChatLine, "id" | "time">;

/** Adds the lines and tells all members' phones of them at once. Answers the last one. */
export function sendLines(platform: Platform, chat: Chat, ...lines: NewLine[]): ChatLine {
  for (const line of lines) chat.lines.push({ id: lastLineId(platform.state) + 1, time: Date.now(), ...line });
  tellMembers(platform, chat);
  for (const line of lines) pushToPartner(platform, chat, line);
  return chat.lines.at(-1)!;
}

/** What the service itself says in a chat. */
export const sendNotice = (platform: Platform, chat: Chat, text: string): ChatLine => sendLines(platform, chat, { text });

/** Says that there is news. The phones then ask for it. */
function tellMembers(platform: Platform, { members }: Chat): void {
  for (const { token } of members.flatMap((account) => sessionsOf(platform, account))) platform.push.send(token, "ConversationRefresh", {});
}

/** Whoever hasn't the app before them learns of a single chat's message by a push. */
function pushToPartner(platform: Platform, { members, group }: Chat, line: NewLine): void {
  const { from } = line;
  const writer = from && !group && personByAccount(platform.state, from);
  const partner = members.find((account) => account !== from);
  if (!writer || !partner) return;
  const words = messageWords({ systemNotify: "normal", msgText: textFor(line, pagesAddress) });
  const extra = { noticeType: enumType.pushType.IM_MESSAGE, identifier: from, nickName: writer.name, content: `${writer.name}：${words}` };
  for (const { token, isInBackground } of sessionsOf(platform, partner)) {
    if (isInBackground) platform.push.send(token, "DidReceiveMessage", { extra });
  }
}

/** Returns the sign-ins of an account's adviser, unless they have left: then they get no messages. */
function sessionsOf(platform: Platform, account: string): Session[] {
  const adviserId = personByAccount(platform.state, account)?.adviserId;
  return adviserId ? platform.sessions.of(adviserId).filter(({ token }) => approvedAdviser(platform, token)) : [];
}
