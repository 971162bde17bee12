import { type RefObject, useEffectEvent, useLayoutEffect, useState } from "react";
import { isSameId } from "@/common/isSameId";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { Id } from "@/net/records/Id";
import type { MessageListHandle } from "./MessageList";

/** Changes the messages of a chat. Unknown ids are ignored. */
export interface MessageOperations {
  /** Adds older messages, sorted from oldest to newest. The visible rows don't move. */
  insertMessagesToTop(messages?: readonly ChatMessage[]): void;
  /** Adds new messages, and scrolls to the newest one. */
  appendMessages(messages?: readonly ChatMessage[]): void;
  /** Replaces the message with the same `id`. */
  updateMessage(message: ChatMessage): void;
  removeMessage(message: Pick<ChatMessage, "id">): void;
  removeAllMessage(): void;
  /** Sorts the chat into the order of `messages`, which must contain all messages of the chat. */
  sortMessages(messages: readonly Pick<ChatMessage, "id">[]): void;
}

type ChangeItems = (change: (items: readonly ChatMessage[]) => readonly ChatMessage[]) => void;

/** Returns the messages, and operations that are the same object in every render. */
export function useMessages(initial: readonly ChatMessage[] = [], userId: Id | undefined, list: RefObject<MessageListHandle | null>) {
  const [messageList, change] = useState(initial);
  const [arrival, setArrival] = useState<readonly ChatMessage[]>();
  const [operations] = useState(() => operationsOn(change, setArrival));

  const showNewest = useEffectEvent((messages: readonly ChatMessage[]) => {
    // The list jumps to the user's own messages, and scrolls smoothly to those of others.
    const isOwn = messages.some(({ fromUserId }) => isSameId(fromUserId, userId));
    list.current!.scrollToEnd(!isOwn);
  });
  useLayoutEffect(() => {
    if (arrival) showNewest(arrival);
  }, [arrival]);
  return { messageList, operations };
}

const operationsOn = (change: ChangeItems, onArrival: (messages: readonly ChatMessage[]) => void): MessageOperations => ({
  insertMessagesToTop: (messages = []) => change((items) => [...messages, ...items]),
  appendMessages: (messages = []) => {
    change((items) => [...items, ...messages]);
    onArrival([...messages]);
  },
  updateMessage: (message) => change((items) => items.map((item) => (item.id === message.id ? message : item))),
  removeMessage: ({ id }) => change((items) => items.filter((item) => item.id !== id)),
  removeAllMessage: () => change(() => []),
  sortMessages: (messages) => {
    const places = new Map(messages.map(({ id }, place) => [id, place]));
    change((items) => items.toSorted((a, b) => places.get(a.id)! - places.get(b.id)!));
  },
});
