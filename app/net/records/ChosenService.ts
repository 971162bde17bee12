import type { AffairsProduct } from "./AffairsProduct";
import type { InsuranceProduct } from "./InsuranceProduct";
import type { Product } from "./Product";

/** A service that the adviser has chosen for a page to share. */
export interface ChosenService {
  /** Without an `entity` if the platform no longer has the service. */
  entry?: { realm: "PRODUCT"; entity?: Product } | { realm: "INS"; entity?: InsuranceProduct } | { realm: "LM"; entity?: AffairsProduct };
}
