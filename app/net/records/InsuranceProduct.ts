import type { Id } from "./Id";

/** A product of the insurance service. */
export interface InsuranceProduct {
  productId: Id;
  productName: string;
  /** The name in recommendations below articles. `smallPic` is also only set there. */
  prdName?: string;
  categoryId?: Id;
  minPic?: string;
  smallPic?: string;
  productLightSpot?: string;
  /** The address of the product's page, if customers pay for the product online. */
  productDetailUrl?: string;
  /** "ACTION_TYPE_ONLINE_PAY" or "ACTION_TYPE_ONLINE_ORDER". */
  actionType?: string;
  referencePremium?: number | string;
  referencePremiumDisplay?: string;
  /** The highest service fee, in percent. */
  maxRate?: number | string;
  /** Set by the app: true in a list that may show the adviser's fee. */
  showRate?: boolean | number;
}
