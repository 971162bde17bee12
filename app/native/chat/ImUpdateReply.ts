import type { ImNativeMessage } from "./ImNativeMessage";

/** Requests everything that has changed since the previous reply. */
export interface ImUpdateRequest {
  /** The `last` of the previous reply. Without it, the platform returns only the messages of the last minute. */
  after?: number;
  /** The conversations that were read since the previous reply: their `lastNumber` by id. */
  read: Record<string, number>;
  /** Whether the app is in the foreground. If not, the platform also sends a push message for each new message. */
  isInFront: boolean;
}

export interface ImUpdateReply {
  /** The number of the newest message. All messages of the platform are numbered consecutively. */
  last: number;
  /** Sorted by time, the oldest first. */
  messages: ImNativeMessage[];
  conversations: ImConversationState[];
  /** Everybody who is or was in one of the conversations. */
  people: ImPerson[];
}

export interface ImConversationState {
  /** The other person's account, or the group's id. */
  conversationId: string;
  /** 1 for a chat with one person, 2 for a group, 3 for notices of the service itself. */
  conversationType: number;
  unreadNum: number;
  /** The number of the last message. */
  lastNumber: number;
  lastMessage?: ImNativeMessage;
  groupName?: string;
}

export interface ImPerson {
  identifier: string;
  nickname: string;
  faceURL: string;
}
