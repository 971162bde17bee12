import type { Calendar } from "./calendar";
import type { Chat } from "./Chat";
import { linesOf } from "./chatLines";
import { chatTexts } from "./chatTexts";
import { firstId } from "./examples";

export function seedChats(calendar: Calendar): Chat[] {
  const chats = chatTexts.map(({ script, ...chat }) => ({ ...chat, lines: linesOf(script, calendar) }));
  const inOrder = chats.flatMap(({ lines }) => lines).toSorted((a, b) => a.time - b.time);
  const ids = new Map(inOrder.map((line, index) => [line, firstId.chatLine + index]));
  return chats.map(({ members, id = members.join("-"), group, unread = {}, lines: said }) => {
    const lines = said.map((line) => ({ id: ids.get(line)!, ...line }));
    const lastReadIds = members.map((account) => [account, lines.at(-1 - (unread[account] ?? 0))!.id]);
    return { id, members, group, lines, lastReadIds: Object.fromEntries(lastReadIds) };
  });
}
