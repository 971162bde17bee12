import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";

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

/** In stored texts it stands for the address that the reader knows. */
export const pagesAddress = "https://pages.tavix.example";

/** The account under which the service itself speaks. */
export const serviceAccount = "@TIM#SYSTEM";

type SeededLine = Omit<ChatLine, "id">;

interface SeededChat extends Pick<Chat, "id" | "members" | "group"> {
  lines: SeededLine[];
  /** How many of the last lines an account hasn't read. */
  unread?: Record<string, number>;
}

export function seedChats(calendar: Calendar): Chat[] {
  const chats = talks(calendar);
  const inOrder = chats.flatMap(({ lines }) => lines).toSorted((a, b) => a.time - b.time);
  const ids = new Map(inOrder.map((line, index) => [line, firstId.chatLine + index]));
  return chats.map(({ unread = {}, ...chat }) => {
    const lines = chat.lines.map((line) => ({ id: ids.get(line)!, ...line }));
    const readings = chat.members.map((account) => [account, lines.at(-1 - (unread[account] ?? 0))?.id ?? 0]);
    return { ...chat, lines, readings: Object.fromEntries(readings) };
  });
}

function talks({ daysAgo }: Calendar): SeededChat[] {
  const own = `im${example.adviser.id}`;
  const colleague = `im${example.colleague.id}`;
  const visitor = `wx${example.visitor.wechatId}`;
  return [
    {
      id: `${own}-${visitor}`,
      members: [own, visitor],
      lines: [
        { from: visitor, text: "林经理您好，早报里那篇养老的文章我看了，想再了解一下", time: daysAgo(1, 17, 2) },
        { from: own, text: "您好[微笑] 方便的话，我先发一份案例给您看看", time: daysAgo(1, 17, 6) },
      ],
    },
    {
      id: `${own}-${colleague}`,
      members: [own, colleague],
      lines: [
        { from: colleague, text: "峰哥，周四的沙龙我这边确认了六位客户", time: daysAgo(1, 15, 20) },
        { from: own, text: "好，名单发我一份，我让助理排座位", time: daysAgo(0, 9, 12) },
        { from: own, text: "另外有两位想听信托，你准备十分钟？", time: daysAgo(0, 9, 13) },
      ],
      unread: { [colleague]: 2 },
    },
  ];
}
