import type { EntityRef } from "./EntityRef";

/** Somebody who has opened something that the adviser shared. Times are date and time joined by "T". */
export interface Visitor {
  /** The visitor's WeChat record. For today's new visitors and in alarms the same id is named `wechatInfoId`. */
  wechatId?: string;
  wechatInfoId?: string;
  unionid?: string;
  nickName?: string;
  avatar?: string;
  timeLastInteracted?: string;
  activityDes?: string;
  accessCount?: number;
  /** In seconds. */
  accessTime?: number;
  trustRank?: number;
  /** For a new visitor of today: the share that they have opened. `sourceNickname` is the person who forwarded it. */
  sourceHeader?: ActivityHeader;
  sourceNickname?: string;
  sourceRealm?: "USER" | "WECHAT_INFO";
}

export type VisitKind = "VIEW" | "SHARE" | "SHARE_CHAT" | "SHARE_MOMENTS";

/** A share or a visit, as the marketing service records it: a `ShareRecord` in nested form. */
export interface ActivityHeader {
  type?: VisitKind;
  title?: string;
  description?: string;
  respondent?: EntityRef;
  /** "realmVersion", with "PRODUCT_V1" or "ARTICLE_GENE_WEALTH" as its value. */
  field?: { name?: string; value?: string };
  /** The realm "CONTENT" marks content from the marketing centre. */
  association?: EntityRef;
  /** For a visit: the ids of the visitor. */
  unionId?: string;
  wechatId?: string;
  wechatInfoId?: string;
}

export interface VisitorProfile {
  avatar?: string;
  nickName?: string;
  sex?: string;
  location?: string;
  timeLastInteracted?: string;
  trustRank?: number;
  /** The change of `trustRank` since the week before. Null counts as 0, a missing value as unknown. */
  rankChanged?: number | null;
}

/** A subject that interests a visitor. The marketing service sends a list of these as JSON text. */
export interface VisitorPreference {
  /** The name of a topic. Other subjects have a `name`. */
  tag?: string;
  name?: string;
  /** A fraction, or for products "较高", "一般" or "较弱". */
  weight: number | string;
}
