/** The other side of a chat, with all data that are needed to open it. */
export interface ImPartner {
  title?: string;
  /** 1 for one person, 2 for a group. */
  convType: number;
  /** The partner's account, or the group's id. Missing if the chat service no longer has the account. */
  sender?: string;
}

/** A row of the adviser's conversations. */
export interface ImConversation extends ImPartner {
  conversationId: string;
  avatarUrl?: string;
  unReadNum: number;
  /** The time of the last message, in epoch milliseconds. */
  time?: number;
  timeStr: string;
  /** The text of the last message. */
  subTitle: string;
}
