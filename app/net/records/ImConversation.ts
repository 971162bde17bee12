/** Whom a chat is with: all that is needed to open it. */
export interface ImPartner {
  title?: string;
  /** 1 with one person, 2 with a group. */
  convType: number;
  /** The partner's account, or the group's id. Missing when the chat service doesn't know them any longer. */
  sender?: string;
}

/** A row of the adviser's conversations. */
export interface ImConversation extends ImPartner {
  conversationId: string;
  avatarUrl?: string;
  unReadNum: number;
  /** Of the last message, in milliseconds since 1970. */
  time?: number;
  timeStr: string;
  /** What was said last. */
  subTitle: string;
}
