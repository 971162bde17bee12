import type { Id } from "./Id";

/** A product of the insurance service. */
export interface InsuranceProduct {
  productId: Id;
  productName: string;
  categoryId?: Id;
  minPic?: string;
  productLightSpot?: string;
  /** The page of a product that is paid online. */
  productDetailUrl?: string;
  /** "ACTION_TYPE_ONLINE_PAY" or "ACTION_TYPE_ONLINE_ORDER". */
  actionType?: string;
  referencePremium?: number | string;
  referencePremiumDisplay?: string;
  /** The highest service fee, in percent. */
  maxRate?: number | string;
}
