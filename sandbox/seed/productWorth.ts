import { enumType } from "@/common/enumType";
import type { ProductFamily } from "@/common/enumType/products";
import { investmentKindOf } from "./investmentKinds";
import type { Product } from "./products";

const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** An adviser's performance for each yuan of a contract. */
export const performanceRates: Readonly<Record<ProductFamily, number>> = {
  [INVEST_SERVICE]: 0.8,
  [INVEST_SERVICE_NEW]: 1,
  [INS_SERVICE]: 3,
  [TRANSACTION_SERVICE]: 0.5,
};

/**
 * Returns an adviser's fee in percent of the contract. For an insurance, it is the fee for the first year's premium if the
 * customer pays for as many years as possible. An investment with a target return pays 0.05 for each month of its first year.
 */
export function feeRateOf({ id, family, name, term = 0 }: Product): number {
  if (family === INS_SERVICE) return 12 + (id % 9) * 2.5;
  if (family === TRANSACTION_SERVICE) return 5;
  return investmentKindOf(name).isFund ? 1 : (5 * Math.min(term, 12)) / 100;
}
