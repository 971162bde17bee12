/*
 * Finds a reservation's product and customer by id, and picks a month's reservations by when they
 * were created.
 */
import { enumType } from "@/common/enumType";
import { monthOf } from "../dates";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Customer } from "../seed/customers";
import type { Product } from "../seed/products";
import type { Reservation } from "../seed/reservations";

/**
 * The product has to exist in the state, since callers get no undefined to check for.
 */
export const productOf = ({ productId }: Reservation, { products }: State): Product => products.find(({ id }) => id === productId)!;

export const customerOf = ({ customerId }: Reservation, { customers }: State): Customer | undefined =>
  customers.find(({ id }) => id === customerId);

/** What these advisers' customers reserved in a month ("YYYY-MM") and weren't refused, also what has been signed since. */
export function reservedIn({ reservations }: State, advisers: Adviser[], month: string): Reservation[] {
  const ids = new Set(advisers.map(({ id }) => id));
  // Reserved in March and signed in April counts for March here, but for April in `signed`.
  return reservations.filter(
    ({ adviserId, status, createTime }) =>
      ids.has(adviserId) && status !== enumType.invest.statusEnum.APPOINT_FAIL && monthOf(createTime) === month,
  );
}
