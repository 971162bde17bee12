import { changes, type NoParams, type Paging, returnsList, saves, v2 } from "../call";

/** The setting of each reminder type: 1 is on, 0 off. */
export type MessageSetting = Record<string, number>;

export interface LatestMessage {
  memo: string;
  remindType: number;
  remindDate: string;
  remindDateStr: string;
}

export interface MessageCategory extends LatestMessage {
  remindTypeStr?: string;
  /** The number of unread messages. */
  count: number;
}

export interface MessageItem extends LatestMessage {
  /** The data of the message's subject. The fields depend on the message's type. */
  params?: Record<string, unknown>;
}

export const messages = {
  getMessageSetting: v2<NoParams, MessageSetting>("passport", "passport.advisor.notice.config.list"),
  /** Takes the settings of all reminder types, not only the changed one. */
  saveMessageSetting: saves(v2<{ value: MessageSetting }>("passport", "passport.advisor.notice.config.save"), "getMessageSetting"),
  listLatestMessage: returnsList(v2<{ start: number; limit: number }, LatestMessage[]>("passport", "passport.message.latest")),
  getMessageList: v2<NoParams, { count: number; list: MessageCategory[] }>("passport", "passport.message.list"),
  /** Returns the messages of a category, and marks them as read. */
  getMessageDetailList: changes(
    returnsList(v2<{ reminderType: number } & Paging, MessageItem[]>("passport", "passport.message.detail")),
    "getMessageList",
    "listLatestMessage",
  ),
};
