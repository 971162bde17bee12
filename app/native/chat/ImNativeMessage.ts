/** A message as the phone gets it, whoever wrote it. */
export interface ImNativeMessage {
  /** Written with the adviser's own account, on this phone or another. */
  isSelf: boolean;
  /** In milliseconds since 1970. */
  timestamp: number;
  /** The writer's account; "@TIM#SYSTEM" for what the service itself says. */
  sender: string;
  msg: ImElement[];
  /** 1 with one person, 2 in a group. */
  conversationType: number;
  /** The conversation it belongs to, as `ImModule` knows it: the partner's account, or the group's id. */
  conversationId: string;
  groupId?: string;
  /** The later `random` of the same message in the history. Ends in 0 on notices. */
  tMsgId: string;
  /** 6 once it has been withdrawn. */
  status?: number;
}

export interface ImElement {
  type: "Text" | "Image" | "Audio" | "Location" | "File" | "Face" | "GroupTips" | "GroupSystem";
  /** The text. Some messages bring it in `data` instead. */
  content?: string;
  data?: string;
  /** Of a notice: the group that it is about. */
  groupId?: string;
}
