import type { ActivityHeader } from "./Visitor";

/** A visit to something that the adviser has shared. Times are date and time joined by "T", durations are in seconds. */
export interface VisitAlarm {
  viewId?: string;
  avatar?: string;
  nickname?: string;
  time?: string;
  duration?: number;
  header?: ActivityHeader;
}

/** A forward of the adviser's share by somebody else. */
export interface ForwardAlarm extends VisitAlarm {
  shareId: string;
  /** The number of visitors that it has brought. */
  receiverNumber?: number;
}

/** A share by the adviser. */
export interface ShareAlarm {
  shareId: string;
  time?: string;
  receiverNumber?: number;
  totalDuration?: number;
  /** The number of forwards by others. */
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
  /** Only for the adviser's own shares, like `totalDuration`. */
  shareNumber?: number;
  totalDuration?: number;
}
