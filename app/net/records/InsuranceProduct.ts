import type { Id } from "./Id";

/** A product of the insurance service. */
export interface InsuranceProduct {
  productId: Id;
  productName: string;
  /** What the recommendations below articles call it, as `smallPic`. */
  prdName?: string;
  categoryId?: Id;
  minPic?: string;
  smallPic?: string;
  productLightSpot?: string;
  /** The page of a product that is paid online. */
  productDetailUrl?: string;
  /** "ACTION_TYPE_ONLINE_PAY" or "ACTION_TYPE_ONLINE_ORDER". */
  actionType?: string;
  referencePremium?: number | string;
  referencePremiumDisplay?: string;
  /** The highest service fee, in percent. */
  maxRate?: number | string;
  /** Set by the list that shows the product: whether one may see there what the adviser earns by it. */
  showRate?: boolean | number;
}
