import type { AffairsProduct } from "./AffairsProduct";
import type { Id } from "./Id";
import type { InsuranceProduct } from "./InsuranceProduct";
import type { Product } from "./Product";

/** A product of any family as recommendations name it: by `prdId` and, but for investments, `prdName`. */
export type Related<Record> = Partial<Record> & { prdId?: Id };

export interface RelatedProducts {
  investList?: Related<Product>[];
  instList?: Related<InsuranceProduct>[];
  lmList?: Related<AffairsProduct>[];
}
