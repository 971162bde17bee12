import type { Calendar } from "./calendar";
import { firstId } from "./examples";
import { linesOf } from "./talk";
import { seededTalks } from "./talks";

/** Whoever talks with others has an account: "im101" an adviser, "wx900001" a visitor, "zv280001" an expert. */
export interface Chat {
  id: string;
  /** Accounts. The first one owns the group. */
  members: string[];
  group?: { name: string };
  /** In the order in which they were written. */
  lines: ChatLine[];
  /** By account the id of the last line read. */
  readings: Record<string, number>;
}

export interface ChatLine {
  /** Counts through all chats. */
  id: number;
  /** The writer's account. A notice has none. */
  from?: string;
  /** What lies on the enterprise's pages begins with `pagesAddress`, since everybody reaches them by another name. */
  text: string;
  time: number;
  /** Without one it is a text. */
  type?: "Audio";
  isWithdrawn?: boolean;
  /** The path of a picture, in place of a text. */
  picture?: string;
}

export function seedChats(calendar: Calendar): Chat[] {
  const chats = seededTalks.map(({ talk, ...chat }) => ({ ...chat, lines: linesOf(talk, calendar) }));
  const inOrder = chats.flatMap(({ lines }) => lines).toSorted((a, b) => a.time - b.time);
  const ids = new Map(inOrder.map((line, index) => [line, firstId.chatLine + index]));
  return chats.map(({ members, id = members.join("-"), group, unread = {}, lines: said }) => {
    const lines = said.map((line) => ({ id: ids.get(line)!, ...line }));
    const readings = members.map((account) => [account, lines.at(-1 - (unread[account] ?? 0))!.id]);
    return { id, members, group, lines, readings: Object.fromEntries(readings) };
  });
}
