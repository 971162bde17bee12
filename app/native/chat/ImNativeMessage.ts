/** A sent or received message, as `ImModule` returns it. */
export interface ImNativeMessage {
  /** Whether it was sent from the adviser's account, on this phone or another. */
  isSelf: boolean;
  /** In milliseconds since 1970. */
  timestamp: number;
  /** The sender's account, or "@TIM#SYSTEM" for notices of the service itself. */
  sender: string;
  msg: ImElement[];
  /** 1 for a chat with one person, 2 for a group, 3 for notices of the service itself. */
  conversationType: number;
  /** The other person's account, or the group's id. */
  conversationId: string;
  groupId?: string;
  /** The message's id, which is called `random` in the chat's history. It ends in 0 for notices, for example about a new member. */
  tMsgId: string;
  /** 6 if the message has been withdrawn. */
  status?: number;
}

export interface ImElement {
  type: "Text" | "Image" | "Audio" | "Location" | "File" | "Face" | "GroupTips" | "GroupSystem";
  /** The text. The platform sends it in `content` or in `data`, and `readUpdateReply` copies it to the other field. */
  content?: string;
  data?: string;
  /** The group that a notice is about. */
  groupId?: string;
}
