import { type RefObject, useEffectEvent, useLayoutEffect, useState } from "react";
import { isSameId } from "@/common/isSameId";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { Id } from "@/net/records/Id";
import type { MessageListHandle } from "./MessageList";
import type { MessageListItem } from "./MessageRow";

/** What changes the rows of a chat window. An `id` that none of them has changes nothing. */
export interface MessageOperations {
  /** Older ones, the oldest first. What shows keeps its place. */
  insertMessagesToTop(messages?: readonly ChatMessage[]): void;
  /** The newest one then shows. */
  appendMessages(messages?: readonly ChatMessage[]): void;
  /** Takes the place of the row with its `id`. */
  updateMessage(message: ChatMessage): void;
  removeMessage(message: Pick<ChatMessage, "id">): void;
  removeAllMessage(): void;
  /** Into the order of these messages, which are all that there are. */
  sortMessages(messages: readonly Pick<ChatMessage, "id">[]): void;
}

type ChangeItems = (change: (items: readonly MessageListItem[]) => readonly MessageListItem[]) => void;

const itemOf = (message: ChatMessage): MessageListItem => ({ type: message.systemNotify, values: { ...message } });

/** The operations stay the same from drawing to drawing. */
export function useMessages(initial: readonly ChatMessage[] = [], userId: Id | undefined, list: RefObject<MessageListHandle | null>) {
  const [messageList, change] = useState<readonly MessageListItem[]>(() => initial.map(itemOf));
  const [arrival, setArrival] = useState<readonly ChatMessage[]>();
  const [operations] = useState(() => operationsOn(change, setArrival));

  const showNewest = useEffectEvent((messages: readonly ChatMessage[]) => {
    // What the user has sent is there at once, however far up they were.
    const isOwn = messages.some(({ fromUserId }) => isSameId(fromUserId, userId));
    list.current!.scrollToEnd(!isOwn);
  });
  useLayoutEffect(() => {
    if (arrival) showNewest(arrival);
  }, [arrival]);
  return { messageList, operations };
}

const operationsOn = (change: ChangeItems, tellArrival: (messages: readonly ChatMessage[]) => void): MessageOperations => ({
  insertMessagesToTop: (messages = []) => change((items) => [...messages.map(itemOf), ...items]),
  appendMessages: (messages = []) => {
    change((items) => [...items, ...messages.map(itemOf)]);
    tellArrival([...messages]);
  },
  updateMessage: (message) => change((items) => items.map((item) => (item.values.id === message.id ? itemOf(message) : item))),
  removeMessage: ({ id }) => change((items) => items.filter((item) => item.values.id !== id)),
  removeAllMessage: () => change(() => []),
  sortMessages: (messages) => {
    const places = new Map(messages.map(({ id }, place) => [id, place]));
    change((items) => items.toSorted((a, b) => places.get(a.values.id)! - places.get(b.values.id)!));
  },
});
