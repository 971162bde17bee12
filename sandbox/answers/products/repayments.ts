import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { Repayment } from "@/net/records/Repayment";
import type { Product } from "../../seed/products";

const { PERIODIC } = enumType.product.termType;

/** Of one 万元, in cents: what is paid out in cents adds up. */
const CENTS = 1_000_000;

const incomeInCents = ({ annualReturn = 0, term = 0 }: Product, amount: number) =>
  Math.round((amount * CENTS * annualReturn * term) / (100 * 12));

/** Of an amount in 万元 over the whole term, in yuan. */
export const expectedIncome = (product: Product, amount: number): number => incomeInCents(product, amount) / 100;

/** Monthly income with the amount itself at the end, or everything at once. In yuan. */
export function repaymentsOf(product: Product, amount: number, payDate: string): Repayment[] {
  const { term = 0, termType } = product;
  const count = termType === PERIODIC.value ? term : 1;
  const income = incomeInCents(product, amount);
  const share = Math.floor(income / count);
  const last = income - share * (count - 1) + Math.round(amount * CENTS);
  return Array.from({ length: count }, (_, index) => ({
    periods: index + 1,
    endDate: dayjs(payDate)
      .add((term / count) * (index + 1), "month")
      .format("YYYY-MM-DD"),
    repayAmount: (index + 1 < count ? share : last) / 100,
  }));
}
