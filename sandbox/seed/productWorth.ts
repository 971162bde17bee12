import { enumType } from "@/common/enumType";
import type { ProductFamily } from "@/common/enumType/products";
import { insuranceKindOf } from "./insuranceKinds";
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
 * Returns an adviser's fee in percent of the contract. An investment with a target return pays 0.05 for each month of its first
 * year.
 */
export function feeRateOf({ family, name, term = 0 }: Product): number {
  if (family === INS_SERVICE) return insuranceKindOf(name).feeRate;
  if (family === TRANSACTION_SERVICE) return 5;
  return investmentKindOf(name).isFund ? 1 : (5 * Math.min(term, 12)) / 100;
}
