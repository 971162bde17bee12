import type { ImNativeMessage } from "./ImNativeMessage";

/** What the phone asks the platform whenever there may be news: one question brings everything since the last one. */
export interface ImUpdateRequest {
  /** The `last` of the answer before. Without it only the messages of the last minute come. */
  after?: number;
  /** What was read since: the `lastNumber` of each conversation by its id. */
  read: Record<string, number>;
  /** The adviser has the app before them. Otherwise a message also brings a push. */
  isInFront: boolean;
}

export interface ImUpdateReply {
  /** Counts through all messages of the platform. */
  last: number;
  /** In the order in which they were written. */
  messages: ImNativeMessage[];
  conversations: ImNewsConversation[];
  /** Everybody who is or was in one of the conversations. */
  people: ImPerson[];
}

export interface ImNewsConversation {
  /** The partner's account, or the group's id. */
  conversationId: string;
  /** 1 with one person, 2 with a group, 3 for what the service itself says. */
  conversationType: number;
  unreadNum: number;
  /** Of the last message. */
  lastNumber: number;
  lastMessage?: ImNativeMessage;
  groupName?: string;
}

export interface ImPerson {
  identifier: string;
  nickname: string;
  faceURL: string;
}
