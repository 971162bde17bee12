import type { ActivityHeader } from "./Visitor";

/** News of the adviser's shares. Times are date and time joined by "T", durations seconds. */
export interface VisitAlarm {
  viewId?: string;
  avatar?: string;
  nickname?: string;
  time?: string;
  duration?: number;
  header?: ActivityHeader;
}

/** What a friend has passed on. */
export interface ForwardAlarm extends VisitAlarm {
  shareId: string;
  /** Visitors that it brought. */
  receiverNumber?: number;
}

/** A share of the adviser's own. */
export interface ShareAlarm {
  shareId: string;
  time?: string;
  receiverNumber?: number;
  totalDuration?: number;
  /** Forwards by others. */
  shareNumber?: number;
  header?: ActivityHeader;
}

export interface ShareVisitor {
  avatar?: string;
  nickname?: string;
  unionid?: string;
  wechatInfoId?: string;
  lastViewTime?: string;
  viewNumber?: number;
  totalDuration?: number;
  shareNumber?: number;
}

export interface ShareAlarmDetail {
  shareDetailModels?: { content?: ShareVisitor[] };
  receiverNumber?: number;
  /** Of the adviser's own shares, as the next. */
  shareNumber?: number;
  totalDuration?: number;
}
