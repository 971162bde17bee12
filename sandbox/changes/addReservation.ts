import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Reservation } from "../seed/reservations";

const { INSURANCE } = enumType.reservationType.reservationCategory;

/** Puts a customer's wish on the adviser's list, where nobody has treated it yet. */
export function addReservation(
  { reservations }: State,
  wish: Omit<Reservation, "id" | "no" | "serviceId" | "status" | "createTime">,
): void {
  // Insurances have a range of their own.
  const ofService = reservations.filter(({ category }) => (category === INSURANCE) === (wish.category === INSURANCE));
  const id = nextFree(reservations, "id");
  reservations.push({
    ...wish,
    id,
    no: `YY${id}`,
    serviceId: nextFree(ofService, "serviceId"),
    status: enumType.invest.statusEnum.UNTREATED,
    createTime: Date.now(),
  });
}

const nextFree = (taken: Reservation[], key: "id" | "serviceId") => Math.max(...taken.map((reservation) => reservation[key])) + 1;
