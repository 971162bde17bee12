import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { Product } from "@/net/records/Product";

/** An amount with its unit. "100元起" becomes 100 and "元起". */
export interface AmountPair {
  value: number;
  unit: string;
}

/** A labelled figure of an investment. */
export interface ServiceField {
  value: string | number;
  name: string;
}

export type InvestmentFields = Record<"title" | "stress" | "assist_one" | "assist_two", ServiceField>;

type With<Shown, Recorded> = Omit<Recorded, keyof Shown> & Shown;

/**
 * A service on one of the cards. `serviceType` is its family, which decides which screen it opens. `type` decides how its
 * row looks. `data` is the server's record, in which some fields have been replaced with values for the row.
 */
export type ServiceItem =
  | { serviceType: "INVEST_SERVICE"; type: "INVESTMENT"; data: With<InvestmentFields, Product> }
  | { serviceType: "INVEST_SERVICE"; type: "INSURANCE"; data: With<{ minAmount: AmountPair }, Product> }
  | {
      serviceType: "INS_SERVICE";
      type: "INSURANCE";
      data: With<{ name: string; smallPic?: string; minAmount: AmountPair }, InsuranceProduct>;
    }
  | { serviceType: "TRANSACTION_SERVICE"; type: "TRANSACTION"; data: AffairsProduct };

export type ServiceType = ServiceItem["serviceType"];
export type ItemOf<Type extends ServiceType> = Extract<ServiceItem, { serviceType: Type }>;
