import { type RefObject, useEffectEvent, useLayoutEffect, useState } from "react";
import { isSameId } from "@/common/isSameId";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { Id } from "@/net/records/Id";
import type { MessageListHandle } from "./MessageList";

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

type ChangeItems = (change: (items: readonly ChatMessage[]) => readonly ChatMessage[]) => void;

/** The operations stay the same from drawing to drawing. */
export function useMessages(initial: readonly ChatMessage[] = [], userId: Id | undefined, list: RefObject<MessageListHandle | null>) {
  const [messageList, change] = useState(initial);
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
  insertMessagesToTop: (messages = []) => change((items) => [...messages, ...items]),
  appendMessages: (messages = []) => {
    change((items) => [...items, ...messages]);
    tellArrival([...messages]);
  },
  updateMessage: (message) => change((items) => items.map((item) => (item.id === message.id ? message : item))),
  removeMessage: ({ id }) => change((items) => items.filter((item) => item.id !== id)),
  removeAllMessage: () => change(() => []),
  sortMessages: (messages) => {
    const places = new Map(messages.map(({ id }, place) => [id, place]));
    change((items) => items.toSorted((a, b) => places.get(a.id)! - places.get(b.id)!));
  },
});
