import type { AffairsProduct } from "./AffairsProduct";
import type { Id } from "./Id";
import type { InsuranceProduct } from "./InsuranceProduct";
import type { Product } from "./Product";

/** A recommended product of any family. Recommendations contain its id as `prdId` and, except for investments, its name as `prdName`. */
export type Related<Record> = Partial<Record> & { prdId?: Id };

export interface RelatedProducts {
  investList?: Related<Product>[];
  instList?: Related<InsuranceProduct>[];
  lmList?: Related<AffairsProduct>[];
}
