import type { DateValue } from "./DateValue";
import type { InsuranceProduct } from "./InsuranceProduct";
import type { Product } from "./Product";
import type { Related } from "./RelatedProducts";

/** A news article of the enterprise. */
export interface ArticleSummary {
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
  author?: string;
  releaseTime?: DateValue;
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
export interface ArticleProduct extends Related<Product>, Pick<Related<InsuranceProduct>, "prdName" | "referencePremium" | "maxRate"> {
  /** A `productFirstProperty`. */
  firstProperty: number;
  /** The whole record of a product with a layout of its own. */
  npdcVo?: Related<Product>;
}

export interface ArticleCategory {
  id: number;
  name: string;
  visible?: boolean | number;
}
