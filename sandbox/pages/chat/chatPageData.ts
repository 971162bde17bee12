import { readFileSync } from "node:fs";
import { join } from "node:path";
import { asWebAddress } from "@/common/asWebAddress";
import { EMOTIONS_ZHCN } from "@/common/images/emotions";
import { byKind } from "@/components/IM/messageKinds";
import { messagePieces } from "@/components/IM/messagePieces";
import { noticePieces } from "@/components/IM/noticePieces";
import { hasTimeLabel, timeLabel } from "@/components/IM/timeLabels";
import type { State } from "../../seed";
import type { Chat, ChatLine } from "../../seed/Chat";
import { chatsOf, conversationId, personByAccount, textFor, unreadOf } from "../../selectors/chats";

/** A part of a line: text, which may be a link or the description of a picture. */
export interface Piece {
  text: string;
  link?: string;
  photo?: string;
  emotion?: string;
}

interface ChatPageQuery {
  /** The account whose chats are shown, by default that of the first customer. */
  as?: unknown;
  /** The id of the open chat, by default the newest one. */
  chat?: unknown;
}

export type ChatPageData = ReturnType<typeof chatPageData>;

/** Returns the data of the page for the account `as`. The open chat is marked as read. */
export function chatPageData(state: State, { as, chat }: ChatPageQuery, pagesOrigin: string) {
  const people = peopleToBe(state);
  const { account } = people.find((person) => person.account === as) ?? people[0]!;
  const chats = chatsOf(state, account);
  const open = chats.find(({ id }) => id === chat) ?? newestOf(chats);
  if (open) open.lastReadIds[account] = open.lines.at(-1)!.id;
  return {
    as: account,
    people: people.map((person) => ({ ...person, unread: unreadIn(chatsOf(state, person.account), person.account) })),
    chats: chats.map((one) => entryOf(state, one, account)),
    open: open?.id,
    lines: open?.lines.map((line, index) => lineFor(state, line, open.lines[index - 1], account, pagesOrigin)) ?? [],
  };
}

/** Returns the customers with a chat and all experts. Advisers use the app instead. */
function peopleToBe(state: State) {
  const customers = state.visitors.flatMap(({ chatAccount: account, nickName: name }) =>
    account && chatsOf(state, account).length > 0 ? { account, name, kind: "客户" } : [],
  );
  return [...customers, ...state.experts.map(({ account, name }) => ({ account, name, kind: "专家" }))];
}

const newestOf = (chats: Chat[]) => chats.toSorted((a, b) => a.lines.at(-1)!.id - b.lines.at(-1)!.id).at(-1);

const unreadIn = (chats: Chat[], account: string) => chats.reduce((sum, chat) => sum + unreadOf(chat, account), 0);

function entryOf(state: State, chat: Chat, account: string) {
  const partner = conversationId(chat, account);
  const { name, picture } = personByAccount(state, partner) ?? { name: partner, picture: "" };
  const unread = unreadOf(chat, account);
  return chat.group
    ? { id: chat.id, unread, name: `${chat.group.name}（${chat.members.length}）`, picture: "", whom: { groupId: chat.id } }
    : { id: chat.id, unread, name, picture, whom: { to: partner } };
}

function lineFor(state: State, line: ChatLine, before: ChatLine | undefined, account: string, pagesOrigin: string) {
  const { id, from, time, isWithdrawn } = line;
  const name = from && (personByAccount(state, from)?.name ?? from);
  const moment = { createTime: time };
  const message = { systemNotify: from ? "normal" : "system", msgText: textFor(line, pagesOrigin) };
  return {
    id,
    isNotice: !from || isWithdrawn === true,
    isOwn: from === account,
    name,
    time: hasTimeLabel(moment, before && { createTime: before.time }) ? timeLabel(moment) : undefined,
    pieces: isWithdrawn ? [{ text: `${name}撤回了一条消息` }] : piecesOf(message),
  };
}

const piecesOf = byKind<Piece[]>({
  text: ({ text }) =>
    messagePieces(text).map(({ type, content }) => ({
      text: content,
      ...(type === "emotion" && { emotion: emotionPicture(EMOTIONS_ZHCN[content]!) }),
      ...(type === "link" && { link: content }),
    })),
  picture: ({ address }) => [{ text: "图片", photo: asWebAddress(address) }],
  // Only the app can open the links in a notice.
  notice: ({ text }) => noticePieces(text).map(({ title }) => ({ text: title })),
  other: () => [],
});

/**
 * Returns the picture as a data URL, because the built app serves it under a generated name. In `address` the path is followed
 * by "#" and the size.
 */
function emotionPicture(address: string): string {
  const [path] = address.split("#");
  return `data:image/svg+xml;base64,${readFileSync(join(import.meta.dirname, "../../..", path!), "base64")}`;
}
