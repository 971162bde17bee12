import type { Id } from "./Id";

/** An entry of today's moments, ready to be posted. */
export interface FeedItem {
  id: number;
  media: "HEADLINE" | "ARTICLE" | "GENE_ARTICLE" | "LIVE" | "TEACH" | "PICTURE";
  /** The id of the paper, generated article, live show or course that the entry is about. */
  mediaId?: Id;
  title?: string;
  /** The post's text. */
  comment?: string;
  avatar?: { avatar: string }[];
  /** The address of an ARTICLE. */
  uri?: string;
  author?: { name?: string; avatar?: string };
  timeCreated?: string;
  /** The adviser who was the last to forward the entry, at the time `timeShared`. */
  userName?: string;
  timeShared?: string;
}

export interface ContentCategory {
  id: number;
  name: string;
  /** "INS" marks the insurance category. */
  realm?: string;
}

export interface FeedBanner {
  picture: string;
  /** Only "HREF" banners open something. */
  promotionForm?: string;
  href?: string;
}
