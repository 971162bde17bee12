import type { Customer } from "@/net/records/Customer";

/** Takes a customer out of those who are ticked, or puts them behind the others. */
export function toggled(ticked: readonly Customer[], customer: Customer): Customer[] {
  const others = ticked.filter(({ id }) => id !== customer.id);
  return others.length < ticked.length ? others : [...ticked, customer];
}
