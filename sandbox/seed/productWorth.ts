import { enumType } from "@/common/enumType";

const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** What a contract over one yuan is worth to its adviser, by the product's family. */
export const productWorth: Readonly<Record<number, { performance: number; fee: number }>> = {
  [INVEST_SERVICE]: { performance: 0.8, fee: 0.006 },
  [INVEST_SERVICE_NEW]: { performance: 1, fee: 0.01 },
  [INS_SERVICE]: { performance: 3, fee: 0.18 },
  [TRANSACTION_SERVICE]: { performance: 0.5, fee: 0.05 },
};
