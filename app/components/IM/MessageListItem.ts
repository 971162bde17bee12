import type { ChatMessage } from "@/net/records/ChatMessage";

/** What a chat window keeps for each row. */
export interface MessageListItem {
  type?: string;
  values: ChatMessage;
}

export const itemOf = (message: ChatMessage): MessageListItem => ({ type: message.systemNotify, values: { ...message } });
