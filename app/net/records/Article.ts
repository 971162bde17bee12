import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A news article of the enterprise. */
export interface ArticleRow {
  id: number;
  title: string;
  author?: string;
  pictureUrl?: string;
  releaseTime?: DateValue;
  /** "保险" marks an insurance article. */
  subscribeCategory?: string;
}

export interface Article {
  /** The id by which shares and the card's setting name the article. */
  outId: string;
  title: string;
  summary?: string;
  pictureUrl?: string;
  /** HTML, percent-escaped. */
  content?: string;
  /** 1 while the article is valid. */
  status?: number;
  /** 1: it may be shared. */
  shareCfg?: number;
  /** Bits: 1 WeChat friend, 2 WeChat moments; all when absent. */
  shareConfigValue?: number;
  prds?: ArticleProduct[];
}

/** A product that the article recommends; which fields it has depends on its family. */
export interface ArticleProduct {
  /** A `productFirstProperty`. */
  firstProperty: number;
  prdId?: Id;
  name?: string;
  no?: string;
  templateId?: Id;
  newTemplate?: number;
  npdcVo?: Record<string, unknown>;
  smallPic?: string;
  prdName?: string;
  referencePremium?: number | string;
  productLightSpot?: string;
  maxRate?: number | string;
}

export interface ArticleCategory {
  id: number;
  name: string;
  visible?: boolean | number;
}
