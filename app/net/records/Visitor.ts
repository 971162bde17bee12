import type { EntityRef } from "./EntityRef";

/** Someone who opened what the adviser shared. Times are date and time joined by "T". */
export interface Visitor {
  /** The visitor's WeChat record; today's new visitors and the alarms call the same id `wechatInfoId`. */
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
  /** The share that brought a visitor today, and who passed it on. */
  sourceHeader?: ActivityHeader;
  sourceNickname?: string;
  sourceRealm?: "USER" | "WECHAT_INFO";
}

export type VisitKind = "VIEW" | "SHARE" | "SHARE_CHAT" | "SHARE_MOMENTS";

/** A share or a visit as the marketing service keeps it: the share record in nested form. */
export interface ActivityHeader {
  type?: VisitKind;
  title?: string;
  description?: string;
  respondent?: EntityRef;
  /** "realmVersion", with "PRODUCT_V1" or "ARTICLE_GENE_WEALTH" as its value. */
  field?: { name?: string; value?: string };
  /** Realm "CONTENT" marks what came from the marketing centre. */
  association?: EntityRef;
  /** Of a visit: the visitor. */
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
  /** Against the week before. */
  rankChanged?: number;
}

/** What the marketing service sends as JSON text: how much of a visitor's interest goes where. */
export interface VisitorPreference {
  /** Topics come under `tag`, everything else under `name`. */
  tag?: string;
  name?: string;
  /** A fraction; for products "较高", "一般" or "较弱". */
  weight: number | string;
}
