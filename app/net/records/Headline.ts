import type { Id } from "./Id";

/** The morning paper of a day, with what the adviser has changed in it. */
export interface Headline {
  id: number;
  /** "PUBLISHED" when it may be shown. */
  status?: string;
  title?: string;
  avatar?: string;
  /** Address of the list of blocks; may be empty. */
  json?: string;
  /** Which blocks the adviser has hidden. */
  uris?: { id: Id; hide: boolean }[];
  /** What the adviser put in place of the paper's own items. */
  userItem?: HeadlineItem[];
  userComment?: HeadlineComment[];
  calendarSmall?: string;
  calendarBig?: string;
  calendarTitle?: string;
  calendarContent?: string;
  banner?: HeadlineBanner;
  /** Address of the spoken version. */
  speech?: string;
  /** True when the adviser hid the business card, or the calendar. */
  CARD?: boolean;
  CALENDAR?: boolean;
  /** Date and time joined by "T"; the date is the paper's. */
  timeLastUpdated?: string;
  timePublished?: string;
  shareNumber?: number;
  investorNumber?: number;
}

/** A section of the paper as the platform writes it for everybody. */
export interface HeadlineBlock {
  id: Id;
  /** "OVERVIEW", "FINANCE" or "STOCK"; none for a common block. */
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
  /** Address of the whole article. */
  url?: string;
  ordinal?: number;
  /** Of the block in which the item is listed. */
  templateId?: Id;
  /** Of the common block that the item belongs to while it doesn't lead the paper. */
  templateIdRelated?: Id;
  comments?: HeadlineComment[];
}

export interface HeadlineComment {
  comment: string;
}

export interface HeadlineBanner {
  picture?: string;
  href?: string;
  /** Ids of investor-education courses. */
  contentFirstId?: Id;
  contentSecondId?: Id;
}

export interface StockQuote {
  /** A key of `STOCK`. */
  index_name: string;
  now: number | string;
  change: number;
  /** A fraction: 0.0123 is 1.23 %. */
  pct_change: number;
}
