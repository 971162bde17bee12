import type { Customer } from "@/net/records/Customer";

/** Removes the customer from the ticked ones, or adds them at the end. */
export function toggled(ticked: readonly Customer[], customer: Customer): Customer[] {
  const others = ticked.filter(({ id }) => id !== customer.id);
  return others.length < ticked.length ? others : [...ticked, customer];
}
