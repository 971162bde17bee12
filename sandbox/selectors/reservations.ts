import { enumType } from "@/common/enumType";
import { monthOf } from "../dates";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Customer } from "../seed/customers";
import type { Product } from "../seed/products";
import type { Reservation } from "../seed/reservations";

const { BUSINESS } = enumType.reservationType.reservationCategory;
const { APPOINT_FAIL } = enumType.invest.statusEnum;

export const productOf = ({ productId }: Reservation, { products }: State): Product => products.find(({ id }) => id === productId)!;

export const customerOf = ({ customerId }: Pick<Reservation, "customerId">, { customers }: State): Customer | undefined =>
  customers.find(({ id }) => id === customerId);

/** Finds one of the adviser's reservations by the id that its service uses: the number for affairs orders, `serviceId` for all others. */
export const ownReservation = ({ reservations }: State, adviserId: number, category: number, id: unknown): Reservation | undefined =>
  reservations.find(
    (one) =>
      one.adviserId === adviserId &&
      one.category === category &&
      String(category === BUSINESS ? one.no : one.serviceId) === String(id) &&
      !one.deleted,
  );

/** Returns the reservations that the advisers' customers made in a month ("YYYY-MM"). Signed ones are included, refused ones aren't. */
export function reservedIn({ reservations }: State, advisers: Adviser[], month: string): Reservation[] {
  const ids = new Set(advisers.map(({ id }) => id));
  return reservations.filter(
    ({ adviserId, status, createTime }) => ids.has(adviserId) && status !== APPOINT_FAIL && monthOf(createTime) === month,
  );
}
