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
  /** The article's id in shares and in the settings of the business card. */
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
  /** 1 if it may be shared. */
  shareCfg?: number;
  /** Bits: 1 for a WeChat friend, 2 for the WeChat moments. If missing, both are allowed. */
  shareConfigValue?: number;
  prds?: ArticleProduct[];
}

/** A product that the article recommends. Its fields depend on its family. */
export interface ArticleProduct extends Related<Product>, Pick<Related<InsuranceProduct>, "prdName" | "referencePremium" | "maxRate"> {
  /** A value of `productFirstProperty`. */
  firstProperty: number;
  /** For a layout-configured product: its whole record. */
  npdcVo?: Related<Product>;
}

export interface ArticleCategory {
  id: number;
  name: string;
  visible?: boolean | number;
}
