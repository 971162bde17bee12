import { enumType } from "@/common/enumType";
import type { ProductFamily } from "@/common/enumType/products";

const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** An adviser's performance and fee for each yuan of a contract, by the family of the product. */
export const productWorth: Readonly<Record<ProductFamily, { performance: number; fee: number }>> = {
  [INVEST_SERVICE]: { performance: 0.8, fee: 0.006 },
  [INVEST_SERVICE_NEW]: { performance: 1, fee: 0.01 },
  [INS_SERVICE]: { performance: 3, fee: 0.18 },
  [TRANSACTION_SERVICE]: { performance: 0.5, fee: 0.05 },
};
