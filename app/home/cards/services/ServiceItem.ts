import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { Product } from "@/net/records/Product";

/** An amount in its two parts: "100元起" is 100 and "元起". */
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
 * A service as the cards list it: `serviceType` says where it comes from and how it opens, `type` which row draws it.
 * Its `data` is the server's record, with what the row shows in place of the raw figures.
 */
export type ServiceItem =
  | { serviceType: "INVEST_SERVICE"; type: "INVESTMENT"; data: With<InvestmentFields, Product> }
  | { serviceType: "INVEST_SERVICE"; type: "INSURANCE"; data: With<{ minAmount: AmountPair }, Product> }
  | {
      serviceType: "INS_SERVICE";
      type: "INSURANCE";
      data: With<{ name: string; smallPic?: string; minAmount: AmountPair }, InsuranceProduct>;
    }
  | { serviceType: "TRANSACTION_SERVICE"; type: "TRANSACTION"; data: With<{ price: AmountPair }, AffairsProduct> };

export type ServiceType = ServiceItem["serviceType"];
export type ItemOf<Type extends ServiceType> = Extract<ServiceItem, { serviceType: Type }>;
