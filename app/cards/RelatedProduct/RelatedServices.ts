import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { Product } from "@/net/records/Product";

/** The server leaves empty places where a service has been withdrawn. */
type Services<Service> = readonly (Service | null | undefined)[];

/** What is recommended beside something else. Each list has a heading unless it is hidden. */
export interface RelatedServices {
  investServices?: Services<Product>;
  hideServiceSlogan?: boolean;
  insServices?: Services<InsuranceProduct>;
  hideINSSlogan?: boolean;
  businessServices?: Services<AffairsProduct>;
  hideLMSlogan?: boolean;
}

/** A pressed service: `type` tells its list, `itemKey` what the list's owner knows it by. */
export type PressedService = { itemKey?: number | string } & (
  | (Product & { type: "KRO" })
  | (InsuranceProduct & { type: "INS" })
  | (AffairsProduct & { type: "LM" })
);
