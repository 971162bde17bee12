import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { Product } from "@/net/records/Product";

/** The server leaves gaps for services that have been withdrawn. */
type Services<Service> = readonly (Service | null | undefined)[];

/** Recommended services in three lists. Each `hide…` field hides the heading of the list before it. */
export interface RelatedServices {
  investServices?: Services<Product>;
  hideServiceSlogan?: boolean;
  insServices?: Services<InsuranceProduct>;
  hideINSSlogan?: boolean;
  businessServices?: Services<AffairsProduct>;
  hideLMSlogan?: boolean;
}

/** A pressed service. `type` is the kind of service. `itemKey` is passed on from the props of `RelatedProduct`. */
export type PressedService = { itemKey?: number | string } & (
  | (Product & { type: "KRO" })
  | (InsuranceProduct & { type: "INS" })
  | (AffairsProduct & { type: "LM" })
);
