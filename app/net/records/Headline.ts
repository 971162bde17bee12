import type { Id } from "./Id";

/** The morning paper of a day, with what the adviser has changed in it. */
export interface Headline {
  id: number;
  /** "PUBLISHED" if it may be shown. */
  status?: string;
  title?: string;
  avatar?: string;
  /** The address of the list of blocks. May be empty. */
  json?: string;
  /** The blocks, and whether the adviser has hidden them. */
  uris?: { id: Id; hide: boolean }[];
  /** The items with which the adviser has replaced those of the paper. */
  userItem?: HeadlineItem[];
  userComment?: HeadlineComment[];
  calendarSmall?: string;
  calendarBig?: string;
  calendarTitle?: string;
  calendarContent?: string;
  banner?: HeadlineBanner;
  /** The address of the spoken version. */
  speech?: string;
  /** True if the adviser has hidden the business card. `CALENDAR` is the same for the calendar. */
  CARD?: boolean;
  CALENDAR?: boolean;
  /** Date and time joined by "T". The date is the day of the paper. */
  timeLastUpdated?: string;
  timePublished?: string;
  shareNumber?: number;
  investorNumber?: number;
}

/** A section of the paper, without the adviser's changes. */
export interface HeadlineBlock {
  id: Id;
  /** "OVERVIEW", "FINANCE" or "STOCK". Missing for a common block. */
  type?: string;
  title?: string;
  templateId?: Id;
  items?: HeadlineItem[];
}

export interface HeadlineItem {
  id: Id;
  uriId?: Id;
  title?: string;
  content?: string;
  /** The address of the whole article. */
  url?: string;
  ordinal?: number;
  /** The template of the block in which the item is listed. */
  templateId?: Id;
  /** For the headline: the template of the block to which it moves when the adviser chooses another headline. */
  templateIdRelated?: Id;
  comments?: HeadlineComment[];
}

export interface HeadlineComment {
  comment: string;
}

export interface HeadlineBanner {
  picture?: string;
  href?: string;
  /** The id of an education topic. If `contentSecondId` is set, the banner opens this item of the topic instead. */
  contentFirstId?: Id;
  contentSecondId?: Id;
}

export interface StockQuote {
  /** A key of `STOCK`. */
  index_name: string;
  now: number | string;
  change: number;
  /** A fraction: 0.0123 means 1.23 %. */
  pct_change: number;
}
