import type { Customer } from "./customers";
import { example } from "./examples";

/** The amount that a customer has deposited through the app's bank section, 银行频道. */
export interface BankDeposit {
  customerId: number;
  /** In yuan. */
  amount: number;
}

const amounts = [500_000, 1_000_000, 86_000, 2_000_000];

export function seedBankDeposits(customers: Customer[]): BankDeposit[] {
  const named = customers.filter(({ adviserId, name, former }) => adviserId === example.adviser.id && name && !former);
  return amounts.map((amount, index) => ({ customerId: named[index * 3]!.id, amount }));
}
