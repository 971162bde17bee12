import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { Repayment } from "@/net/records/Repayment";
import type { Product } from "../../seed/products";

const { PERIODIC } = enumType.product.termType;

/** Cents in one 万元. Calculating in cents makes the payments add up exactly. */
const CENTS_PER_WAN = 1_000_000;

const incomeInCents = ({ annualReturn = 0, term = 0 }: Product, amount: number) =>
  Math.round((amount * CENTS_PER_WAN * annualReturn * term) / (100 * 12));

/** Returns the income in yuan from an amount in 万元 over the whole term. */
export const expectedIncome = (product: Product, amount: number): number => incomeInCents(product, amount) / 100;

/** Returns the payments in yuan: monthly income with the amount itself at the end, or everything at the end of the term. */
export function repaymentsOf(product: Product, amount: number, payDate: string): Repayment[] {
  const { term = 0, termType } = product;
  const count = termType === PERIODIC.value ? term : 1;
  const income = incomeInCents(product, amount);
  const share = Math.floor(income / count);
  const last = income - share * (count - 1) + Math.round(amount * CENTS_PER_WAN);
  return Array.from({ length: count }, (_, index) => ({
    periods: index + 1,
    endDate: dayjs(payDate)
      .add((term / count) * (index + 1), "month")
      .format("YYYY-MM-DD"),
    repayAmount: (index + 1 < count ? share : last) / 100,
  }));
}
