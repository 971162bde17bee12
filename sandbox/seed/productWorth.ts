import { enumType } from "@/common/enumType";
import type { ProductFamily } from "@/common/enumType/products";
import type { Product } from "./products";

const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** An adviser's performance for each yuan of a contract. */
export const performanceRates: Readonly<Record<ProductFamily, number>> = {
  [INVEST_SERVICE]: 0.8,
  [INVEST_SERVICE_NEW]: 1,
  [INS_SERVICE]: 3,
  [TRANSACTION_SERVICE]: 0.5,
};

const feeRates = { [INVEST_SERVICE]: 0.6, [INVEST_SERVICE_NEW]: 1, [TRANSACTION_SERVICE]: 5 };

/**
 * Returns an adviser's fee in percent of the contract. For an insurance, it is the fee for the first year's premium if the
 * customer pays for as many years as possible.
 */
export const feeRateOf = ({ id, family }: Pick<Product, "id" | "family">): number =>
  family === INS_SERVICE ? 12 + (id % 9) * 2.5 : feeRates[family];
